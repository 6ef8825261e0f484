import { useQuery } from '../client/graphqlClient';
import { graphql, type ResultOf } from '../schema/graphql';

export const QUERY_GET_PROBABILITY = graphql(`
  query probabilities($tests: [String!]) {
    probabilities(tests: $tests) { test probability }
  }
`);

/** The same list each time: who draws by it draws once for each answer. */
const NONE: NonNullable<ResultOf<typeof QUERY_GET_PROBABILITY>['probabilities']> = [];

/** The chance in percent of joining each test's group, as the server has it now. */
export const useGetTestProbability = (tests: string[]) => {
  const { data, loading, error, refetch } = useQuery(QUERY_GET_PROBABILITY, {
    variables: { tests },
    fetchPolicy: 'network-only',
    // Whole screens wait for it, and do without.
    context: { timeLimit: 5000 },
  });
  return { probabilities: data && (data.probabilities ?? NONE), loading, error, refetch };
};
