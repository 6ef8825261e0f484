import { StyleSheet, View } from 'react-native';
import type { PlaymatesOnboardingParams } from '@/app/routes/playmates';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { useIsInFront } from '@/flows/navigation/useIsInFront';
import { Palette } from '@/palette';
import { KeyboardScrollView } from '@/platform/keyboard';
import {
  ENERGY_LEVEL_OPTIONS,
  SOCIALIZATION_LEVEL_OPTIONS,
  TRAINING_LEVEL_OPTIONS,
} from '@/sections/dogs/options';
import { YesNo } from '@/sections/dogs/YesNo';
import { FooterButton } from '@/ui/buttons/FooterButton';
import { LabeledField } from '@/ui/fields/LabeledField';
import { Labeled } from '@/ui/fields/Labeled';
import { FieldStatusText } from '@/ui/fields/FieldStatusText';
import { LabeledSelect } from '@/ui/pickers/LabeledSelect';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';
import { useFirstDog } from './useFirstDog';

const NEUTERED = 'Is this dog spayed or neutered?';

/** Tells of the user's first dog what its playmates want to know. */
export const AddDogInfoScreen = ({
  navigation,
}: GuestScreenProps<'AddDogInfo', PlaymatesOnboardingParams>) => {
  const isInFront = useIsInFront(navigation);
  const { form, change, isMissed, busy, save } = useFirstDog((dogId) => {
    if (isInFront()) navigation.navigate('AddDogPhotos', { dogId });
  });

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
        <LabeledSelect
          label="Socialization level"
          placeholder="Not selected"
          items={SOCIALIZATION_LEVEL_OPTIONS}
          value={form.socializationLevel}
          onChange={(socializationLevel) => change({ socializationLevel })}
          error={isMissed('socializationLevel')}
        />
        <LabeledSelect
          label="Energy level"
          placeholder="Not selected"
          items={ENERGY_LEVEL_OPTIONS}
          value={form.energyLevel}
          onChange={(energyLevel) => change({ energyLevel })}
          error={isMissed('energyLevel')}
        />
        <LabeledSelect
          label="Training level"
          placeholder="Not selected"
          items={TRAINING_LEVEL_OPTIONS}
          value={form.trainingLevel}
          onChange={(trainingLevel) => change({ trainingLevel })}
          error={isMissed('trainingLevel')}
        />
        <Labeled label={NEUTERED}>
          <YesNo
            aria-label={NEUTERED}
            value={form.neutered}
            onChange={(neutered) => change({ neutered })}
            error={isMissed('neutered')}
          />
          {isMissed('neutered') && <FieldStatusText text="This field is required" status="error" />}
        </Labeled>
      </KeyboardScrollView>
      <FooterButton title="Next" loading={busy} onPress={save} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 24, paddingTop: 24, paddingHorizontal: 16, paddingBottom: 32 },
});
