/*
 * Lets a guest who left a public comment before send the stars alone, or choose to write another
 * comment. The rating is read from the stepper's state. Sending submits the draft inside the
 * shared `lock` and then opens the thanks, while the other choice only tells the parent to leave
 * the short flow.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { GuestReviewParams } from '@/app/routes/guestReview';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { customTrace } from '@/data/analytics/track';
import { DONE_FOR_GOOD } from '@/data/client/useOneAtATime';
import type { Review } from '@/data/operations/records';
import { dayjs } from '@/data/rules/dayjs';
import { leadOn } from '@/flows/navigation/leadOn';
import { replaceCurrentScreenTo } from '@/flows/navigation/stacks';
import { useStepperState } from '@/flows/stepper/stepperContext';
import { StarLine } from '@/ui/badges/StarLine';
import { WideButton } from '@/ui/buttons/WideButton';
import { MediumP, RegularP } from '@/ui/text/variants';
import { type ReviewState, thankfulReviewScreen, userLeftReview } from './reviewState';
import type { ReviewStepProps } from './reviewStep';

/** Puts the thanks in the place of the wizard, to which nothing leads back. */
const openThankReviewScreen = (
  navigation: GuestScreenProps<'Review', GuestReviewParams>['navigation'],
  params: NonNullable<GuestReviewParams['ShareReview']>,
) => {
  // The stars of the submitted review and the spot decide which thanks screen opens; the params
  // are the same for each.
  const { reservation, review } = params;
  const name = thankfulReviewScreen(review.stars, reservation.spot);
  leadOn(navigation, () => replaceCurrentScreenTo(navigation, { name, params }));
};

interface AlreadyCommentedScreenProps extends ReviewStepProps {
  setShortFlow: (shortFlow: boolean) => void;
  /** All that the guest wrote about the spot. */
  reviews: readonly Pick<Review, 'stars' | 'submittedAt'>[];
}

/** For a guest who praised the spot before: this time the stars alone will do. */
export const AlreadyCommentedScreen = ({
  reservation,
  draft,
  lock,
  setShortFlow,
  reviews,
}: AlreadyCommentedScreenProps) => {
  const navigation = useNavigation<GuestScreenProps<'Review', GuestReviewParams>['navigation']>();
  const { rating } = useStepperState<ReviewState>();
  // The helper takes a list, so each review is tested in a list of its own. The first that passes
  // gives the date on the screen.
  const earlier = reviews.find((review) => userLeftReview([review]));

  const submit = () =>
    lock.run(async () => {
      // A promise that isn't awaited here, so the submit doesn't wait for the trace to start.
      const trace = customTrace('review_submit_trace');
      try {
        const review = await draft.submit();
        openThankReviewScreen(navigation, { reservation, review });
        // Reached only after a success: a submit that rejects skips both the navigation and this
        // value.
        return DONE_FOR_GOOD;
      } finally {
        // Stops the trace after a failure too. Going through `then` also covers a trace that is
        // ready only after the submit has ended.
        void trace.then(({ stop }) => stop());
      }
    });

  return (
    <View style={styles.page}>
      <StarLine size={20} rating={rating} />
      <RegularP align="center">
        You left a public comment{'\n'}on {dayjs(earlier?.submittedAt ?? undefined).format('MMMM DD, YYYY')}
      </RegularP>
      <MediumP color="secondaryBlue500" onPress={() => setShortFlow(false)}>
        Leave another comment
      </MediumP>
      <RegularP color="deepGray">OR</RegularP>
      <WideButton title="Submit rating only" loading={lock.busy} onPress={() => void submit()} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', gap: 24, paddingVertical: 24, paddingHorizontal: 16 },
});
