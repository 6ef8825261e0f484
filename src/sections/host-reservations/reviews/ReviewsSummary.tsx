/*
 * Turns a spot's percentages into sentences such as "40% of guests saw/heard other dogs during
 * their visit". LINES ties each field to its wording, and the component keeps the lines that have
 * a value, in that order, or renders nothing at all.
 */
import { StyleSheet, View } from 'react-native';
import type { ReviewedSpot } from '@/data/operations/records';
import { Colapseable } from '@/ui/layout/Colapseable';
import { RegularP, SemiBoldP } from '@/ui/text/variants';

/**
 * Field, end of the sentence, verb. `as const` keeps the field names literal, which is what lets
 * spot[field] type-check.
 */
const LINES = [
  ['fencingPercentage', 'fencing at this spot was secure enough to contain their dogs', 'said'],
  ['cleanlinessPercentage', 'this spot was as clean as expected during their visit.', 'said'],
  ['dogsPercentage', 'other dogs during their visit', 'saw/heard'],
  ['otherAnimalsPercentage', 'other domestic animals during their visit', 'saw/heard'],
  ['peoplePercentage', 'other people during their visit', 'saw/heard'],
] as const;

/** What the guests of a spot answered, as far as anybody did. */
export const ReviewsSummary = ({ spot }: { spot: ReviewedSpot }) => {
  // Zero is dropped along with null and undefined: dogs at 40 and people at 0 leave one line.
  const answered = LINES.filter(([field]) => spot[field]);
  if (!answered.length) return null;
  return (
    <Colapseable expanded title="Review summary" style={styles.section}>
      <View style={styles.lines}>
        {answered.map(([field, what, verb]) => (
          <RegularP key={field}>
            <SemiBoldP>{spot[field]}%</SemiBoldP> of guests {verb} {what}
          </RegularP>
        ))}
      </View>
    </Colapseable>
  );
};

const styles = StyleSheet.create({
  section: { paddingTop: 8 },
  lines: { gap: 8, marginTop: 12 },
});
