/*
 * Draws the general tab of the dog editor as a set of controlled fields. Values come from form and
 * edits go out through change, so nothing typed is kept here and switching tabs loses nothing.
 * Simple fields send the new value, while the two tag pickers send a function that edits the list.
 * The birthdate and the removal open sheets that belong to the editor, outside this component.
 */
import { StyleSheet, View } from 'react-native';
import { Field } from '@/ui/fields/Field';
import { LabeledField } from '@/ui/fields/LabeledField';
import { Labeled } from '@/ui/fields/Labeled';
import { Row } from '@/ui/layout/Row';
import { LabeledSelect } from '@/ui/pickers/LabeledSelect';
import { RegularP, RegularS1 } from '@/ui/text/variants';
import { WideButton } from '@/ui/buttons/WideButton';
import { ColoredSwitch } from '@/ui/fields/ColoredSwitch';
import { DateField } from '@/ui/fields/DateField';
import { BREEDS_OPTIONS } from '../breeds';
import type { DogDate, DogForm, DogFormChange } from '../editor/dogForm';
import { LevelSelect } from '../LevelSelect';
import { FAVORITE_ACTIVITIES_OPTIONS, GENDER_OPTIONS } from '../options';
import { YesNo } from '../YesNo';
import { PickerWithTags } from './PickerWithTags';

interface DogInfoProps {
  /**
   * Weight is held as text, so half-typed input such as "12." stays as it was typed. It becomes a
   * number in dogChanges: "12,5" is sent as 12.5, a blank field as 0 and "a lot" as null.
   */
  form: DogForm;
  /**
   * Breeds and favorite activities use the function form, so that an edit is applied to the newest
   * list and not to the one last drawn. Two additions made before a redraw are then both kept,
   * where sending a finished list would lose the first.
   */
  change: (change: DogFormChange) => void;
  /** The name is missing. */
  showError: boolean;
  /**
   * Here it is called with 'birthAt'. The editor opens the shared picker for that field, limits it
   * to today at the latest and writes the chosen day back into form.
   */
  setShowDateModal: (date: DogDate) => void;
  /**
   * Opens the warning sheet and deletes nothing by itself; the request is sent when the owner
   * confirms there.
   */
  deleteDog: () => void;
  /**
   * This is the editor's common busy flag, so the button shows loading during a save as well as
   * during a removal.
   */
  deleteLoading: boolean;
}

/** Who the dog is. */
export const DogInfo = ({
  form,
  change,
  showError,
  setShowDateModal,
  deleteDog,
  deleteLoading,
}: DogInfoProps) => {
  // The editor sets showError at a failed save and doesn't reset it. Testing the name as well
  // makes the message vanish at the first typed character and return if the field is emptied
  // again.
  const isNameMissed = showError && !form.name;
  // Neutered and the Playmates switch show a missing value as false without storing it: a dog
  // whose neutered is null is saved with null unless the owner uses the control.
  return (
    <View style={styles.form}>
      <LabeledField
        label="Name"
        placeholder="Elvis"
        value={form.name}
        onChangeText={(name) => change({ name })}
        status={isNameMissed ? 'error' : undefined}
        statusText={isNameMissed ? 'This filed is required' : undefined}
      />
      <LabeledField
        multiline
        label="About"
        placeholder="Channel your dog and write as if you were them!"
        value={form.about}
        onChangeText={(about) => change({ about })}
      />
      <LabeledSelect
        label="Gender"
        placeholder="Not selected"
        items={GENDER_OPTIONS}
        value={form.gender}
        onChange={(gender) => change({ gender })}
      />
      <Labeled label="Birthdate">
        <DateField
          iconSize={24}
          placeHolder="MM/DD/YYYY"
          value={form.birthAt?.format('MM/DD/YYYY')}
          onPress={() => setShowDateModal('birthAt')}
        />
      </Labeled>
      <Labeled label="Breeds">
        <RegularS1 style={styles.hint}>Select all that apply (or choose “Mix”).</RegularS1>
        <PickerWithTags
          aria-label="Breeds"
          items={BREEDS_OPTIONS}
          value={form.breeds}
          onChange={(edit) => change(({ breeds }) => ({ breeds: edit(breeds) }))}
        />
      </Labeled>
      <Labeled label="Weight">
        <Row style={styles.weight}>
          <Field
            aria-label="Weight"
            placeholder="0"
            keyboardType="numeric"
            value={form.weight}
            onChangeText={(weight) => change({ weight })}
            wrapperStyle={styles.number}
            style={styles.right}
          />
          <RegularP>lbs</RegularP>
        </Row>
      </Labeled>
      <YesNo
        question="Is this dog spayed or neutered?"
        value={form.neutered ?? false}
        onChange={(neutered) => change({ neutered })}
      />
      <LevelSelect level="energyLevel" form={form} change={change} />
      <LevelSelect level="trainingLevel" form={form} change={change} />
      <LevelSelect level="socializationLevel" form={form} change={change} />
      <Labeled label="Favorite activities">
        <PickerWithTags
          aria-label="Favorite activities"
          items={FAVORITE_ACTIVITIES_OPTIONS}
          value={form.favoriteActivities}
          onChange={(edit) =>
            change(({ favoriteActivities }) => ({ favoriteActivities: edit(favoriteActivities) }))
          }
        />
      </Labeled>
      <LabeledField
        multiline
        label="More about this dog’s play style"
        placeholder="Tell more about play style..."
        value={form.playstyleComment}
        onChangeText={(playstyleComment) => change({ playstyleComment })}
      />
      <LabeledField
        multiline
        label="About this dog’s reactivity (if any)"
        placeholder="Include info on stimuli, reactions, etc..."
        value={form.reactiveComment}
        onChangeText={(reactiveComment) => change({ reactiveComment })}
      />
      <Row self="stretch" content="space-between">
        <RegularP>Hide from Playmates</RegularP>
        <ColoredSwitch
          aria-label="Hide from Playmates"
          value={form.hideFromPlaymates ?? false}
          onChange={(hideFromPlaymates) => change({ hideFromPlaymates })}
        />
      </Row>
      <WideButton
        borderless
        title=" Remove this dog"
        titleColor="alertError500"
        loading={deleteLoading}
        onPress={deleteDog}
      />
    </View>
  );
};

/**
 * The weight field has a fixed width and right-aligned text, which keeps the number next to its
 * unit.
 */
const styles = StyleSheet.create({
  form: { gap: 24, padding: 16 },
  hint: { marginBottom: 8 },
  weight: { gap: 8 },
  number: { width: 170 },
  right: { textAlign: 'right' },
});
