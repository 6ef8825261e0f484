import { useState } from 'react';
import { googleAndroid, googleIOS } from '@/data/client/environment';
import { answerOrFind } from '@/data/client/lostAnswers';
import { readNow } from '@/data/client/readNow';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { GET_USER, useGetUser } from '@/data/operations/people/currentUser';
import { READ_AGAIN } from '@/data/operations/readAgain';
import { useAddGoogleCalendar, useREmoveGoogleCalendar } from '@/data/operations/spots/googleCalendar';
import { showAlert } from '@/platform/alert';
import { googleSignIn } from '@/platform/google-sign-in';

const SCOPES = [
  'https://www.googleapis.com/auth/calendar.app.created',
  'https://www.googleapis.com/auth/userinfo.email',
];

const reasonOf = (failure: unknown) => (failure instanceof Error ? failure.message : JSON.stringify(failure));

const readAgain = READ_AGAIN.user;

const readEmail = async () => {
  const user = (await readNow(GET_USER))?.me;
  if (!user) throw new Error('The account can’t be read.');
  return user.googleCalendarEmail;
};

/** The host's own calendar, to which the server adds visits. */
export const useGoogleCalendar = () => {
  const { user, loading } = useGetUser();
  const { addGoogleCalendar } = useAddGoogleCalendar();
  const { removeGoogleCalendar } = useREmoveGoogleCalendar();
  const connection = useOneAtATime((failure) => showAlert('Error logging in', reasonOf(failure)));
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
        if (!code) return;
        const add = async () => (await addGoogleCalendar({ variables: { code } })).data?.addGoogleCalendar;
        await answerOrFind(add(), { look: readEmail, readAgain });
      }),
    askToDisconnect: () => setIsAsking(true),
    sheet: {
      present: isAsking,
      loading: removal.busy,
      onClose: () => setIsAsking(false),
      confirm: () =>
        void removal.run(async () => {
          const look = async () => !(await readEmail());
          await answerOrFind(removeGoogleCalendar(), { look, readAgain });
          setIsAsking(false);
        }),
    },
  };
};
