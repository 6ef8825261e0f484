/*
 * Shows three round buttons of which at most one is selected, tied to one answer in the wizard's
 * state.
 */
import { StyleSheet, View } from 'react-native';
import { Recommendation } from '@/data/schema/enumerations';
import { RoundButton } from './RoundButton';
import { useAnswer } from './useAnswer';

/**
 * `value` is what gets stored, and it is also the React key, so the values must differ.
 */
const CHOICES = [
  { title: 'Yes', value: Recommendation.Yes },
  { title: 'No', value: Recommendation.No },
  { title: 'Not sure', value: Recommendation.NotSure },
];

/** Takes a "yes" or "no"; a second press takes it back. `id` is the answer's key. */
export const Question = ({ id }: { id: 'fence' | 'clean' | 'dogsEncounters' | 'peopleEncounters' }) => {
  // The selection is derived from the stored answer and not kept here. As long as there is no
  // answer, no button matches and none is selected.
  const [answer, setAnswer] = useAnswer(id);
  return (
    <View role="radiogroup" style={styles.choices}>
      {CHOICES.map(({ title, value }) => (
        <RoundButton
          key={value}
          title={title}
          value={value}
          selected={value === answer}
          onPress={setAnswer}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ choices: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
