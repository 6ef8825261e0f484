/*
 * Draws the form for a new dog and leaves its state, checks and saving to `useFirstDog`. Each
 * field shows its value from `form`, reports through `change` and gets its error from `isMissed`,
 * which stays false until Next is pressed with something missing. Once the dog is saved, its id
 * goes on to the photos screen.
 */
import { StyleSheet, View } from 'react-native';
import type { PlaymatesOnboardingParams } from '@/app/routes/playmates';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { useIsInFront } from '@/flows/navigation/useIsInFront';
import { Palette } from '@/palette';
import { KeyboardScrollView } from '@/platform/keyboard';
import { LevelSelect } from '@/sections/dogs/LevelSelect';
import { YesNo } from '@/sections/dogs/YesNo';
import { FooterButton } from '@/ui/buttons/FooterButton';
import { LabeledField } from '@/ui/fields/LabeledField';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';
import { useFirstDog } from './useFirstDog';

/** Tells of the user's first dog what its playmates want to know. */
export const AddDogInfoScreen = ({
  navigation,
}: GuestScreenProps<'AddDogInfo', PlaymatesOnboardingParams>) => {
  const isInFront = useIsInFront(navigation);
  // This runs after the server has answered, perhaps long after the press. The check is therefore
  // made here and not before saving, so that a user who has gone elsewhere isn't pulled to the
  // photos. The id goes along because the next screen would otherwise take the first dog of the
  // loaded user, who may not have this one yet.
  const { form, change, isMissed, busy, save } = useFirstDog((dogId) => {
    if (isInFront()) navigation.navigate('AddDogPhotos', { dogId });
  });

  // `change` merges what it gets into the form, so each field passes just its own key and leaves
  // the others as they are. The button stands outside the scroll view and therefore stays in place
  // while the fields scroll.
  return (
    <View style={styles.screen}>
      <KeyboardScrollView contentContainerStyle={styles.content}>
        <View>
          <SemiBoldM2 role="heading">First things first — build your dog’s profile</SemiBoldM2>
          <RegularP margin={{ top: 8 }}>Add some details to help find the right playmate.</RegularP>
        </View>
        <LabeledField
          label="Dog's name"
          placeholder="Input name"
          value={form.name}
          onChangeText={(name) => change({ name })}
          missedValue={isMissed('name')}
        />
        <LabeledField
          multiline
          label="About"
          placeholder="Channel your dog and write as if you were them!"
          value={form.about}
          onChangeText={(about) => change({ about })}
          missedValue={isMissed('about')}
        />
        <LevelSelect
          level="socializationLevel"
          form={form}
          change={change}
          error={isMissed('socializationLevel')}
        />
        <LevelSelect level="energyLevel" form={form} change={change} error={isMissed('energyLevel')} />
        <LevelSelect level="trainingLevel" form={form} change={change} error={isMissed('trainingLevel')} />
        <YesNo
          question="Is this dog spayed or neutered?"
          value={form.neutered}
          onChange={(neutered) => change({ neutered })}
          error={isMissed('neutered')}
        />
      </KeyboardScrollView>
      <FooterButton title="Next" loading={busy} onPress={save} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 24, paddingTop: 24, paddingHorizontal: 16, paddingBottom: 32 },
});
