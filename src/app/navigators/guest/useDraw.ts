import { useEffect, useEffectEvent, useState } from 'react';
import { useGetUser } from '@/data/operations/people/currentUser';
import { useGetTestProbability } from '@/data/operations/testProbabilities';

type Probabilities = NonNullable<ReturnType<typeof useGetTestProbability>['probabilities']>;

/**
 * Runs a draw of test groups as soon as the server has told their probabilities in percent; true until it has
 * ended. Without an answer there is nothing to draw by, and the groups stay as they are.
 */
export const useDraw = (tests: string[], draw: (probabilities: Probabilities) => Promise<unknown>) => {
  const { loading } = useGetUser();
  const { probabilities, error } = useGetTestProbability(tests);
  const [drawing, setDrawing] = useState(true);

  const run = useEffectEvent(() => draw(probabilities ?? []));

  const answer = loading ? undefined : (probabilities ?? error);
  useEffect(() => {
    if (!answer) return;
    // After a failure the screens go by the groups that they find.
    run()
      .catch(() => undefined)
      .finally(() => setDrawing(false));
  }, [answer]);

  return drawing;
};
