/*
 * Checks the two readings of one failure, the text for users and the error for crash reports, and
 * the single line made from a payload's errors. The two readings differ in order: the text prefers
 * the failure's own message, the error the first listed entry, so "Summary" with two refusals
 * gives "Summary" and "No spots".
 */
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { newInvariantError } from '@apollo/client/utilities/invariant';
import { graphqlErrorError, graphqlErrorString, graphqlRequestsErrorsParses } from './errors';

/**
 * Stands beside the refusals in one case and alone in another: it is used only when no error is
 * listed.
 */
const fallen = new Error('Fallen network');
const refused = [{ message: 'No spots' }, { message: 'No dogs' }];

test.each([
  { failure: undefined, text: undefined, error: '' },
  { failure: new Error('Plain'), text: 'Plain', error: 'Plain' },
  { failure: { message: 'Summary', graphQLErrors: refused }, text: 'Summary', error: 'No spots' },
  {
    failure: { message: '', graphQLErrors: refused, networkError: fallen },
    text: 'No spots No dogs',
    error: 'No spots',
  },
  { failure: { graphQLErrors: [], clientErrors: refused }, text: 'No spots No dogs', error: 'No spots' },
  { failure: { networkError: fallen }, text: 'Fallen network', error: 'Fallen network' },
  { failure: new CombinedGraphQLErrors({ errors: refused }), text: 'No spots\nNo dogs', error: 'No spots' },
  {
    failure: newInvariantError('See https://errors.example/%s', 12),
    text: 'Something went wrong. Please try again.',
    error: 'See https://errors.example/12',
  },
  {
    failure: Object.assign(new Error('java.io.FileNotFoundException'), { code: 'ERR_UNEXPECTED' }),
    text: 'Something went wrong. Please try again.',
    error: 'java.io.FileNotFoundException',
  },
])('tells $text of $failure', ({ failure, text, error }) => {
  expect(graphqlErrorString(failure)).toBe(text);
  // Errors are compared by what they say, not by identity, so a newly made one passes as well as
  // `fallen` itself.
  expect(graphqlErrorError(failure)).toEqual(new Error(error));
});

// Only the first error counts: its path and message are joined by spaces, and "unseen" is left
// out.
test.each([
  [undefined, ''],
  [[], ''],
  [[{ message: 'is too long', path: ['spot', 'title'] }, { message: 'unseen' }], 'spot title is too long'],
  [[{ message: 'Not allowed' }], 'Not allowed'],
])('one line for the errors of a payload: %j', (errors, line) => {
  expect(graphqlRequestsErrorsParses(errors)).toBe(line);
});
