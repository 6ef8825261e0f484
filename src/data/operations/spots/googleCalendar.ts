/*
 * Links and unlinks a Google calendar through two hooks of the same shape. Both hand the traced
 * mutation the same read of the user and a check on that user's `googleCalendarEmail`, one the
 * opposite of the other, and give the error back as text.
 */
import { graphqlErrorString } from '@/data/client/errors';
import { useTracedMutation } from '@/data/client/useTracedMutation';
import { graphql } from '@/data/schema/graphql';
import { tellsUser } from '../people/currentUser';
import { READ_AGAIN } from '../readAgain';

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
 * `!!` counts null, undefined and an empty string alike as not linked, so exactly one of these two
 * checks holds for a user.
 */
const isLinked = tellsUser(({ googleCalendarEmail }) => !!googleCalendarEmail);
const isUnlinked = tellsUser(({ googleCalendarEmail }) => !googleCalendarEmail);

export const useAddGoogleCalendar = () => {
  const [addGoogleCalendar, { loading, error }] = useTracedMutation(
    ADD_GOOGLE_CALENDAR,
    READ_AGAIN.user,
    isLinked,
  );
  return { addGoogleCalendar, loading, error: graphqlErrorString(error) };
};

export const useREmoveGoogleCalendar = () => {
  const [removeGoogleCalendar, { loading, error }] = useTracedMutation(
    REMOVE_GOOGLE_CALENDAR,
    READ_AGAIN.user,
    isUnlinked,
    { isRemoval: true },
  );
  return { removeGoogleCalendar, loading, error: graphqlErrorString(error) };
};
