/*
 * Runs the whole stepper, with its real header, context and transition, over a small review form
 * of three steps. The tests follow one record through typing, committing and moving between steps,
 * then cover reduced motion and a skip that fails. Timers are fake, so a slide ends only when a
 * test advances the clock.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ContextType } from 'react';
import { Text, TextInput } from 'react-native';
import { showAlert } from '@/platform/alert';
import * as platform from '@/platform/os';
import * as reducedMotion from '@/platform/reduced-motion';
import { Step, type StepProps } from './Step';
import { Stepper } from './Stepper';
import { useStepperState, useStepSubmit } from './stepperContext';
import { useCurrentStateWatch } from './useCurrentStateWatch';
import { useStepState } from './useStepState';

interface Review {
  comment?: string;
  stars?: number;
  reviewId?: string;
}

const Stars = () => {
  const [stars, setStars] = useStepState('stars', 5);
  // The updater gets the live value and not the displayed one. With `stars: 0` in the record the
  // screen shows the fallback 5, yet a press gives 0 + 1 = 1.
  return <Text onPress={() => setStars((live) => (live ?? 0) + 1)}>stars: {stars}</Text>;
};

/**
 * Shows the comment from the live record, so it changes before any commit.
 */
const Watcher = () => <Text>live: {useCurrentStateWatch<Review>(['comment']).comment}</Text>;

const CommentStep = ({ spot }: { spot: string }) => {
  const [comment, setComment] = useStepState('comment', '');
  const submit = useStepSubmit();
  return (
    <>
      <TextInput aria-label={`Comment on ${spot}`} value={comment} onChangeText={setComment} />
      <Stars />
      <Watcher />
      <Text
        onPress={() => {
          // Two submits in one press must move one step only: the second finds that the position
          // has already left the step it began from.
          submit();
          submit();
        }}
      >
        Next
      </Text>
    </>
  );
};

/**
 * Prints the committed state, which makes visible what a move has handed on.
 */
const Preview = () => <Text>{JSON.stringify(useStepperState<Review>())}</Text>;

const goBack = jest.fn();
/**
 * The least that the stepper's navigation hooks need: it counts as focused, and subscribing
 * returns an empty unsubscribe.
 */
const navigation = { goBack, isFocused: () => true, addListener: () => () => undefined };

const open = (review: Review = {}, noteStep: Partial<StepProps> = {}) => {
  render(
    <NavigationContext value={navigation as unknown as ContextType<typeof NavigationContext>}>
      <Stepper initialState={review} spot="Meadow">
        <Step id="comment" title="Leave a comment" component={CommentStep} required />
        {null}
        <Step title="Leave a note" component={Preview} {...noteStep} />
        <Step title="Ready" component={Preview} required />
      </Stepper>
    </NavigationContext>,
  );
};

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Outlasts the slide of 300 ms, after which the step that left is no longer drawn.
 */
const arrive = () => act(() => jest.advanceTimersByTime(400));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the steps share the record of their screen, and each move commits it', () => {
  const review: Review = { stars: 0 };
  open(review);
  expect(screen.queryByRole('button', { name: 'Skip' })).toBeNull();

  fireEvent.changeText(screen.getByLabelText('Comment on Meadow'), 'Lovely');
  fireEvent.press(screen.getByText('stars: 5'));
  expect(screen.getByText('live: Lovely')).toBeTruthy();
  // The steps wrote into the very object that the test passed in.
  expect(review).toEqual({ comment: 'Lovely', stars: 1 });

  // Stands for a screen that adds a server's id to its own record. The next commit copies it along
  // with the answers.
  review.reviewId = '7';
  fireEvent.press(screen.getByText('Next'));
  arrive();
  expect(screen.queryByText('Next')).toBeNull();
  // Keys print in the order they were added: `stars` was there from the start, then came the
  // comment and the id.
  expect(screen.getByText('{"stars":1,"comment":"Lovely","reviewId":"7"}')).toBeTruthy();

  press('Skip');
  arrive();
  expect(screen.getByText('Ready')).toBeTruthy();

  press('Back');
  arrive();
  press('Back');
  arrive();
  // The comment step was unmounted meanwhile, so its text comes back from the committed state.
  expect(screen.getByDisplayValue('Lovely')).toBeTruthy();

  // On the first step the same header button is called Close and leaves the screen through the
  // navigation.
  press('Close');
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('with "Reduce motion" the next step is there at once', () => {
  // A phone's animations take no time here.
  jest.replaceProperty(platform, 'os', 'web');
  jest.spyOn(reducedMotion, 'useReducedMotion').mockReturnValue(true);
  open();
  fireEvent.press(screen.getByText('Next'));
  // No time is advanced here, so the old step must be gone without waiting for a slide.
  expect(screen.queryByText('Next')).toBeNull();
  jest.restoreAllMocks();
});

test('a skip of its own holds the header while it runs, and frees it when it fails', async () => {
  // Takes the promise's `reject`, so the test can look at the header while the skip is still
  // running.
  let fail: (error: Error) => void = () => undefined;
  const onSkipSubmit = jest.fn(() => new Promise<void>((_, reject) => (fail = reject)));
  open({}, { onSkipSubmit });
  fireEvent.press(screen.getByText('Next'));
  press('Skip');
  expect(screen.getByRole('button', { name: 'Back' })).toBeDisabled();
  expect(screen.getByRole('button', { name: 'Skip' })).toBeDisabled();

  // The async `act` lets the error handler and the release of the header run before the checks.
  await act(async () => fail(new Error('Server is away')));
  expect(showAlert).toHaveBeenCalledWith('Error', 'Server is away');
  expect(screen.getByRole('button', { name: 'Skip' })).toBeEnabled();
  expect(screen.getByText('Leave a note')).toBeTruthy();
});
