/*
 * Keeps the answers of the survey sheet and sends them to the server, either as a submission or as
 * a draft. The answers start from the saved survey and change one key at a time. A successful
 * submit takes the sheet away, and its hiding then finds the submission done and writes nothing
 * more.
 */
import { useRef, useState } from 'react';
import { requestError } from '@/data/client/errors';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { type useGetUserForSurvey, useUpdateFennockSurvey } from '@/data/operations/people/survey';
import { showErrorDevEnv } from '@/data/rules/showErrorDevEnv';

export type SavedSurvey = NonNullable<ReturnType<typeof useGetUserForSurvey>['user']>['fennockSurveys'];

/**
 * `||` makes null of an empty text as well as of a missing one, so an unanswered question has one
 * form only.
 */
const answersOf = (saved: SavedSurvey) => ({
  disappointmentLevel: saved?.disappointmentLevel || null,
  alternativeProduct: saved?.alternativeProduct || null,
  hasRecommended: saved?.hasRecommended || null,
  description: saved?.description || null,
  mainBenefit: saved?.mainBenefit || null,
  targetUsers: saved?.targetUsers || null,
  improvementSuggestions: saved?.improvementSuggestions || null,
});

type Answers = ReturnType<typeof answersOf>;

/** The answers of an open survey. Closed without a submit, it keeps them as a draft. */
export const useSurvey = (saved: SavedSurvey, onModalHide: () => void) => {
  const { updateFennockSurvey } = useUpdateFennockSurvey();
  const { busy: loading, run } = useOneAtATime();
  const [answers, setAnswers] = useState(() => answersOf(saved));
  const [present, setPresent] = useState(true);
  // Starts as a resolved false, so that a sheet closed without a submit goes straight to the
  // draft.
  const submission = useRef(Promise.resolve(false));

  // Never rejects for a failed request: the error is shown and becomes false, which `submit` and
  // `onModalHide` read as "not saved".
  const write = (isSubmitted: boolean) =>
    updateFennockSurvey({ variables: { ...answers, isSubmitted } }).then(
      () => true,
      (error: unknown) => {
        showErrorDevEnv(requestError(error), 'Survey');
        return false;
      },
    );

  return {
    answers,
    answer: <Key extends keyof Answers>(key: Key, value: Answers[Key]) =>
      setAnswers((latest) => ({ ...latest, [key]: value })),
    loading,
    submit: () =>
      run(async () => {
        // Stored before it is awaited, so that a sheet closed meanwhile can wait for the same
        // request.
        submission.current = write(true);
        if (await submission.current) setPresent(false);
      }),
    sheet: {
      present,
      onClose: () => setPresent(false),
      onModalHide: async () => {
        onModalHide();
        // One that is still on its way may yet succeed.
        if (!(await submission.current)) await write(false);
      },
    },
  };
};
