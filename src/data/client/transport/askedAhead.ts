import { ApolloLink, type Observable } from '@apollo/client';
import { ReplaySubject } from 'rxjs';
import { questionOf } from './newestAnswer';

/** The context of a question that is asked before the screen is there that needs its answer. */
export const AHEAD = { isAhead: true, queryDeduplication: false };

/** After that long things may have changed, in milliseconds. */
const GOOD_FOR = 30_000;

const answers = new Map<string, { answer: Observable<ApolloLink.Result>; askedAt: number }>();

/** What was asked for one person is nothing for the next one. */
export const forgetAskedAhead = () => answers.clear();

/** Hands the answer to a question that was asked ahead to the first one who asks the same, on its way or there. */
export const askedAhead = new ApolloLink((operation, forward) => {
  if (operation.operationType !== 'query') return forward(operation);
  const { isAhead, queryDeduplication } = operation.getContext();
  if (!isAhead && !answers.size) return forward(operation);

  const question = questionOf(operation);
  if (isAhead) {
    const answer = new ReplaySubject<ApolloLink.Result>(1);
    answers.set(question, { answer, askedAt: Date.now() });
    // Whoever asks after a failure asks anew.
    answer.subscribe({ error: () => answers.delete(question) });
    forward(operation).subscribe(answer);
    return answer;
  }
  const ahead = answers.get(question);
  answers.delete(question);
  // Who reads something again after a change needs a later answer.
  const isGood = ahead && queryDeduplication !== false && Date.now() - ahead.askedAt < GOOD_FOR;
  return isGood ? ahead.answer : forward(operation);
});
