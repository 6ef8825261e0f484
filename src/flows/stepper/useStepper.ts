import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { showError } from '@/data/client/useOneAtATime';
import { catchPageBack } from '@/platform/back';
import { liveRecord, type StepperRecord } from './liveRecord';
import type { StepProps } from './Step';
import type { StepperOperations } from './stepperContext';

/** Where a stepper stands, and what its steps and its header can do. */
export const useStepper = (steps: readonly StepProps[], initialState: object, initialStep: number) => {
  const navigation = useNavigation();
  const [live] = useState(() => liveRecord(initialState as StepperRecord));
  const [state, setState] = useState(live.currentState);
  const [position, setPosition] = useState(initialStep);
  const [isSubmitting, setSubmitting] = useState(false);

  const last = steps.length - 1;
  // The screen can leave steps out while one of them is shown.
  const index = Math.min(position, last);
  const step = steps[index];

  const commit = () => setState({ ...live.currentState });

  const submit = () => {
    commit();
    // A save that ends late, or a second one, moves on from the step that began it and from no other.
    setPosition((latest) => (latest === position ? Math.min(index + 1, last) : latest));
  };

  const operations: StepperOperations = {
    ...live,
    state,
    commit,
    submit,
    goBack: () => {
      if (index === 0) return navigation.goBack();
      commit();
      setPosition(index - 1);
    },
    skip: () => {
      if (!step?.onSkipSubmit) return submit();
      setSubmitting(true);
      step
        .onSkipSubmit(state)
        .catch(showError)
        .finally(() => setSubmitting(false));
    },
    navigate: (id, commitFirst) => {
      if (commitFirst) commit();
      setPosition(steps.findIndex((candidate) => candidate.id === id));
    },
    isSubmitting,
    setSubmitting,
  };

  // The back button of a phone or a browser does what the header's does, and on the first step it leaves by itself.
  const pressBack = useEffectEvent(() => {
    if (!isSubmitting) operations.goBack();
  });
  const catchesBack = useIsFocused() && index > 0;
  useEffect(() => (catchesBack ? catchPageBack(() => pressBack()) : undefined), [catchesBack]);
  return { step, index, operations };
};
