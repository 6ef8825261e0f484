/*
 * Connects a Google Calendar to the user's account and takes it off again. Connecting turns a
 * Google sign-in into a code that goes to the server; disconnecting passes through a confirmation
 * sheet whose state lives here. Each has its own runner, and their busy flags join the loading of
 * the user in `busy`.
 */
import { useState } from 'react';
import { googleAndroid, googleIOS } from '@/data/client/environment';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { useGetUser } from '@/data/operations/people/currentUser';
import { useAddGoogleCalendar, useREmoveGoogleCalendar } from '@/data/operations/spots/googleCalendar';
import { showAlert } from '@/platform/alert';
import { googleSignIn } from '@/platform/google-sign-in';
import { failureJson } from '@/sections/auth/failureText';

const SCOPES = [
  'https://www.googleapis.com/auth/calendar.app.created',
  'https://www.googleapis.com/auth/userinfo.email',
];

/** The host's own calendar, to which the server adds visits. */
export const useGoogleCalendar = () => {
  const { user, loading } = useGetUser();
  const { addGoogleCalendar } = useAddGoogleCalendar();
  const { removeGoogleCalendar } = useREmoveGoogleCalendar();
  const connection = useOneAtATime((failure) => showAlert('Error logging in', failureJson(failure)));
  const removal = useOneAtATime();
  const [isAsking, setIsAsking] = useState(false);

  return {
    /** Of the connected account. */
    email: user?.googleCalendarEmail,
    busy: loading || connection.busy || removal.busy,
    connect: () =>
      void connection.run(async () => {
        const clients = { iosClientId: googleIOS, webClientId: googleAndroid };
        const code = await googleSignIn.signIn(clients, SCOPES);
        // Without a code nothing is sent, and the connection stays as it was.
        if (code) await addGoogleCalendar({ variables: { code } });
      }),
    askToDisconnect: () => setIsAsking(true),
    sheet: {
      present: isAsking,
      loading: removal.busy,
      onClose: () => setIsAsking(false),
      confirm: () =>
        void removal.run(async () => {
          await removeGoogleCalendar();
          // Reached only when the removal went through; after a failure the sheet stays open for
          // another try.
          setIsAsking(false);
        }),
    },
  };
};
