/*
 * Connects a Google calendar to the signed-in user and removes it again. Both hooks hand the query
 * of the current user to the refetching mutation, because neither answer contains the user that it
 * changes.
 */
import { graphqlErrorString } from '../client/errors';
import { useRefetchingMutation } from '../client/refetch';
import { graphql } from '../schema/graphql';
import { GET_USER } from './currentUser';

const ADD_GOOGLE_CALENDAR = graphql(`
  mutation addGoogleCalendar($code: String!) {
    addGoogleCalendar(code: $code) { calendarId email }
  }
`);

export const REMOVE_GOOGLE_CALENDAR = graphql(`
  mutation removeGoogleCalendar {
    removeGoogleCalendar
  }
`);

/**
 * One array for both hooks, made once, so its identity stays the same from render to render.
 */
const CURRENT_USER = [GET_USER];

export const useAddGoogleCalendar = () => {
  const [addGoogleCalendar, { loading, error }] = useRefetchingMutation(ADD_GOOGLE_CALENDAR, CURRENT_USER);
  return { addGoogleCalendar, loading, error: graphqlErrorString(error) };
};

export const useREmoveGoogleCalendar = () => {
  // The answer is a bare value without an id, from which the cache could not update the user.
  const [removeGoogleCalendar, { loading, error }] = useRefetchingMutation(
    REMOVE_GOOGLE_CALENDAR,
    CURRENT_USER,
  );
  return { removeGoogleCalendar, loading, error: graphqlErrorString(error) };
};
