/*
 * Loads what is known of a visit's review and then shows one of two sets of steps: a short one for
 * guests who reviewed the spot before, or the full one. The steps share `draft`, `lock` and
 * `uploads`, which are created above them, so work begun in one step is still known in another.
 */
import { useState } from 'react';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { Step } from '@/flows/stepper/Step';
import { Stepper } from '@/flows/stepper/Stepper';
import { Loader } from '@/ui/feedback/Loader';
import { AlreadyCommentedScreen } from './AlreadyCommentedScreen';
import { CommentScreen } from './CommentScreen';
import { HostNoteScreen } from './HostNoteScreen';
import { ReviewPhotosScreen } from './photos/ReviewPhotosScreen';
import { PreviewScreen } from './preview/PreviewScreen';
import { QuestionnaireScreen } from './questionnaire/QuestionnaireScreen';
import { RatingScreen } from './RatingScreen';
import { getInitialStep, isBegun, userLeftReview } from './reviewState';
import { type ReviewStart, useReviewStart } from './useReviewStart';

/**
 * `loading` is left out because the steps are rendered only once it is over.
 */
type ReviewStepsProps = Omit<ReturnType<typeof useReviewStart>, 'loading'> & Pick<ReviewStart, 'reservation'>;

const ReviewSteps = ({ reservation, draft, initialState, reviews = [], mustRate }: ReviewStepsProps) => {
  // Decided once: what the guest does here changes the reviews.
  const [shortFlow, setShortFlow] = useState(() => userLeftReview(reviews) && !isBegun(initialState));
  // Step 0 is the rating in both flows, and `mustRate` overrides whatever step the saved state
  // would lead to.
  const [initialStep] = useState(() => (mustRate ? 0 : getInitialStep(initialState, shortFlow)));
  const lock = useOneAtATime();
  const uploads = useOneAtATime();
  const stepper = { initialState, initialStep, reservation, draft, lock, uploads };

  if (shortFlow) {
    return (
      <Stepper {...stepper}>
        <Step title="Rate your visit!" component={RatingScreen} required />
        <Step
          id="submit"
          title="Leave a review"
          component={AlreadyCommentedScreen}
          required
          props={{ setShortFlow, reviews }}
        />
      </Stepper>
    );
  }
  // This `Stepper` stands in the same place of the tree as the short one. React therefore keeps it
  // mounted when `AlreadyCommentedScreen` calls `setShortFlow`, and only its steps change.
  return (
    <Stepper {...stepper}>
      <Step title="Rate your visit!" component={RatingScreen} required />
      <Step id="comment" title="Leave a comment" component={CommentScreen} required />
      <Step title="Tell us more" component={QuestionnaireScreen} />
      <Step id="photos" title="Add pictures" component={ReviewPhotosScreen} />
      <Step id="note" title="Leave note to host" component={HostNoteScreen} />
      <Step title="Your review is ready" component={PreviewScreen} required />
    </Stepper>
  );
};

/** Leads a guest through the review of a visit, step by step. */
export const ReviewScreen = (props: ReviewStart) => {
  // The steps are a component of their own because their `useState` initializers run once, at
  // mounting. Mounted during loading, they would settle the flow and the first step without the
  // saved review.
  const { loading, ...start } = useReviewStart(props);
  return loading ? <Loader /> : <ReviewSteps {...start} reservation={props.reservation} />;
};
