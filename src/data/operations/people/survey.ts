/*
 * Reads and writes the signed-in user's answers to the survey. The reply to a write holds only
 * `id` and `createdAt`, so the written answers come back through the queries in
 * `READ_AGAIN.survey`.
 */
import { useQuery } from '@/data/client/graphqlClient';
import { useRefetchingMutation } from '@/data/client/refetch';
import { graphql } from '@/data/schema/graphql';
import { READ_AGAIN } from '../readAgain';

/**
 * GET_USER selects only `submittedAt` and `disappointmentLevel` of a survey; the written answers
 * are read here.
 */
export const GET_USER_FOR_SURVEY = graphql(`
  query getUserForSurvey {
    me {
      id
      fennockSurveys {
        id disappointmentLevel alternativeProduct hasRecommended description mainBenefit targetUsers
        improvementSuggestions createdAt submittedAt
      }
    }
  }
`);

/**
 * No variable names the user or the survey, so the server has to find both by the session.
 */
const UPDATE_FENNOCK_SURVEY = graphql(`
  mutation updateFennockSurvey(
    $disappointmentLevel: FennockSurveyDisappointmentLevel, $alternativeProduct: String,
    $hasRecommended: FennockSurveyHasRecommended, $description: String, $mainBenefit: String,
    $targetUsers: String, $improvementSuggestions: String, $isSubmitted: Boolean
  ) {
    updateFennockSurvey(
      disappointmentLevel: $disappointmentLevel, alternativeProduct: $alternativeProduct,
      hasRecommended: $hasRecommended, description: $description, mainBenefit: $mainBenefit,
      targetUsers: $targetUsers, improvementSuggestions: $improvementSuggestions,
      isSubmitted: $isSubmitted
    ) {
      id createdAt
    }
  }
`);

/** From the server: a draft that was written as the survey closed isn't in the cache, and would be written over. */
export const useGetUserForSurvey = () => {
  // `user` stays undefined until the server has answered, even if a survey is cached, so a form
  // mustn't take its starting values before that.
  const { data, loading, error, refetch } = useQuery(GET_USER_FOR_SURVEY, { fetchPolicy: 'network-only' });
  return { user: data?.me ?? undefined, loading, error, refetch };
};

/** Writes the signed-in user's answers: a draft until `isSubmitted` is true. */
export const useUpdateFennockSurvey = () => {
  const [updateFennockSurvey, { loading, error }] = useRefetchingMutation(
    UPDATE_FENNOCK_SURVEY,
    READ_AGAIN.survey,
    { wait: true },
  );
  return { updateFennockSurvey, loading, error };
};
