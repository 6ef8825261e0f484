/*
 * Gives the landing page its "become a host" action. A signed-in user is updated under the page's
 * lock and led on to a first spot; without a user, the page merely scrolls to the sign-up form.
 */
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { TrackEvent } from '@/data/analytics/events';
import { trackHostEvent } from '@/data/analytics/personEvents';
import type { useOneAtATime } from '@/data/client/useOneAtATime';
import { useGetUser, useUpdateUser } from '@/data/operations/people/currentUser';
import { leadOn } from '@/flows/navigation/leadOn';
import { openFirstSpot } from '@/flows/navigation/modes';

/** Turns on host mode for who is signed in; everybody else is led to the sign-up. */
export const useCreateHost = (
  navigation: GuestScreenProps<'CreateHostProfile'>['navigation'],
  { run }: ReturnType<typeof useOneAtATime>,
  scrollToSignUp: () => void,
) => {
  const { user } = useGetUser();
  const { updateUser } = useUpdateUser();

  const onCreateHost = () => {
    if (!user) return scrollToSignUp();
    void run(async () => {
      // The update is awaited first, so a rejected one is neither tracked as a new host account
      // nor followed by navigation.
      await updateUser({ variables: { id: user.id, hostMode: true } });
      trackHostEvent(TrackEvent.HostAccountCreated);
      leadOn(navigation, openFirstSpot);
    });
  };
  return { user, onCreateHost };
};
