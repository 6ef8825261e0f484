import { graphqlErrorString } from '@/data/client/errors';
import { useRefetchingMutation } from '@/data/client/refetch';
import { graphql } from '@/data/schema/graphql';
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

export const useAddGoogleCalendar = () => {
  const [addGoogleCalendar, { loading, error }] = useRefetchingMutation(ADD_GOOGLE_CALENDAR, READ_AGAIN.user);
  return { addGoogleCalendar, loading, error: graphqlErrorString(error) };
};

export const useREmoveGoogleCalendar = () => {
  const [removeGoogleCalendar, { loading, error }] = useRefetchingMutation(
    REMOVE_GOOGLE_CALENDAR,
    READ_AGAIN.user,
  );
  return { removeGoogleCalendar, loading, error: graphqlErrorString(error) };
};
