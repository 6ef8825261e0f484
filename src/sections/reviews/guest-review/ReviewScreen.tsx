import { useState } from 'react';
import type { GuestReviewParams } from '@/app/routes/guestReview';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { Step } from '@/flows/stepper/Step';
import { Stepper } from '@/flows/stepper/Stepper';
import { Loader } from '@/ui/feedback/Loader';
import { LoaderScreen } from '@/ui/feedback/LoaderScreen';
import { AlreadyCommentedScreen } from './AlreadyCommentedScreen';
import { CommentScreen } from './CommentScreen';
import { HostNoteScreen } from './HostNoteScreen';
import { ReviewPhotosScreen } from './photos/ReviewPhotosScreen';
import { PreviewScreen } from './preview/PreviewScreen';
import { QuestionnaireScreen } from './questionnaire/QuestionnaireScreen';
import { RatingScreen } from './RatingScreen';
import { getInitialStep, userLeftReview } from './reviewState';
import { type ReviewStart, useReviewStart } from './useReviewStart';

type ReviewStepsProps = Omit<ReturnType<typeof useReviewStart>, 'loading'> & Pick<ReviewStart, 'reservation'>;

const ReviewSteps = ({ reservation, draft, initialState, reviews = [], mustRate }: ReviewStepsProps) => {
  // Decided once: what the guest does here changes the reviews.
  const [shortFlow, setShortFlow] = useState(() => userLeftReview(reviews));
  const [initialStep] = useState(() => (mustRate ? 0 : getInitialStep(initialState, shortFlow)));
  const stepper = { initialState, initialStep, reservation, draft };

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

/** The wizard for a visit that is known. */
export const ReviewWizard = (props: ReviewStart) => {
  const { loading, ...start } = useReviewStart(props);
  return loading ? <Loader /> : <ReviewSteps {...start} reservation={props.reservation} />;
};

const NO_VISIT = { message: 'There is no visit to review.' };

/** Leads a guest through the review of a visit, step by step. */
export const ReviewScreen = ({ route }: GuestScreenProps<'Review', GuestReviewParams>) => {
  const start = route.params;
  if (!start?.reservation?.spot) return <LoaderScreen error={NO_VISIT} errorText="Review can't be loaded" />;
  return <ReviewWizard {...start} />;
};
