/*
 * Asks for the stars, below the spot, its host and the day of the visit. A press puts the rating
 * in the step state at once, saves it through the draft and leads on when that is done. Stars
 * pressed during a save are caught by comparing the saved rating with the live one.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { parseStringInTZ } from '@/data/rules/zonedDate';
import { useCurrentStepperState, useStepSubmit } from '@/flows/stepper/stepperContext';
import { useStepState } from '@/flows/stepper/useStepState';
import { StarLine } from '@/ui/badges/StarLine';
import { SpotImage } from '@/ui/images/SpotImage';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { Row } from '@/ui/layout/Row';
import { RegularP, RegularS1, SemiBoldP } from '@/ui/text/variants';
import type { ReviewState } from './reviewState';
import type { ReviewStepProps } from './reviewStep';

/**
 * The rating is the index: 0 is the prompt before any press, 1 is "Terrible" and 5 "Excellent!".
 */
const LABELS = ['Tap the stars to vote', 'Terrible', 'Poor', 'OK', 'Good', 'Excellent!'];

/** The first step. Any star saves the rating and leads on. */
export const RatingScreen = ({ reservation, draft }: ReviewStepProps) => {
  const [rating, setRating] = useStepState<number>('rating', 0);
  // The loop in `rate` needs this object to change while it waits, so read `live.rating` afresh
  // each time and don't copy it out at render.
  const live = useCurrentStepperState<ReviewState>();
  const submit = useStepSubmit();
  const { run } = useOneAtATime();
  const { spot, date } = reservation;

  const rate = (stars: number) => {
    setRating(stars);
    void run(async () => {
      // A star that is pressed in the meantime is the one that counts.
      let saved: number;
      // Say 3 is pressed, and 5 while the 3 is being saved: 3 differs from 5, so 5 is saved too,
      // and then both agree and the loop ends.
      do {
        // Falls back to the pressed star while the live state has no rating.
        saved = live.rating ?? stars;
        await draft.rate(saved);
      } while (saved !== live.rating);
      // Not reached when a save rejects, so the guest stays on this step.
      submit();
    });
  };

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Row items="flex-start" self="stretch" style={styles.spot}>
        <SpotImage spot={spot} style={styles.picture} />
        <View style={styles.texts}>
          <SemiBoldP numberOfLines={3}>{spot?.title}</SemiBoldP>
          <Row self="stretch" style={styles.host}>
            <UserAvatar size={20} url={spot?.host?.avatar} />
            <RegularS1 flex={1} color="deepGray">
              {spot?.host?.nameAndInitial}
            </RegularS1>
          </Row>
        </View>
      </Row>
      <RegularP align="center" color="deepGray">
        You visited this spot on {parseStringInTZ(date, spot?.timezone)?.format('dddd, MMM D')}
      </RegularP>
      <SemiBoldP align="center">How would you rate your visit?</SemiBoldP>
      <StarLine size={40} rating={rating} onStarPress={rate} style={styles.star} />
      <RegularP align="center" color="deepGray">
        {LABELS[rating]}
      </RegularP>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 16, paddingVertical: 24, paddingHorizontal: 16 },
  spot: { gap: 16 },
  picture: { width: 120, height: 120, borderRadius: 8 },
  texts: { flex: 1, gap: 8 },
  host: { gap: 8 },
  star: { marginHorizontal: 5 },
});
