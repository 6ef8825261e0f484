/*
 * Shows four boxes over one stored answer: the answer decides which are ticked, and a tap replaces
 * it with a new one.
 */
import { StyleSheet, View } from 'react-native';
import { Recommendation } from '@/data/schema/enumerations';
import { CheckBox } from '@/ui/fields/CheckBox';
import { CheckLine } from '@/ui/fields/CheckLine';
import { RegularP } from '@/ui/text/variants';
import { afterTap, isTicked } from './answers';
import { useAnswer } from './useAnswer';

/**
 * The boxes appear in this order, and `box` is also the React key, so no value may occur twice.
 */
const BOXES = [
  { label: 'Saw', box: Recommendation.Saw },
  { label: 'Heard', box: Recommendation.Heard },
  { label: 'No', box: Recommendation.No },
  { label: 'Not sure', box: Recommendation.NotSure },
];

/** Asks what was seen or heard, or both. `id` is the answer's key. */
export const CheckboxQuestion = ({ id }: { id: 'dogs' | 'animals' | 'people' }) => {
  const [answer, setAnswer] = useAnswer(id);
  return (
    <View>
      {BOXES.map(({ label, box }) => {
        // `afterTap` works out the new answer from the old one and the tapped box, since one value
        // has to stand for a combination such as seen and heard. The line and the box share this
        // handler, so a tap on the label counts too.
        const tap = () => setAnswer(afterTap(answer, box));
        return (
          <CheckLine key={box} onPress={tap} style={styles.row}>
            <CheckBox aria-label={label} checked={isTicked(answer, box)} onChecked={tap} />
            <RegularP>{label}</RegularP>
          </CheckLine>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { gap: 12, minHeight: 44 },
});
