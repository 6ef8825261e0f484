import type { GuestScreenProps } from '@/app/routes/screenProps';
import { TrackEvent } from '@/data/analytics/events';
import { trackHostEvent } from '@/data/analytics/personEvents';
import type { useOneAtATime } from '@/data/client/useOneAtATime';
import { useGetUser, useUpdateUser } from '@/data/operations/people/currentUser';
import { openFirstSpot } from '@/flows/navigation/modes';
import { useIsInFront } from '@/flows/navigation/useIsInFront';

/** Turns on host mode for who is signed in; everybody else is led to the sign-up. */
export const useCreateHost = (
  navigation: GuestScreenProps<'CreateHostProfile'>['navigation'],
  { run }: ReturnType<typeof useOneAtATime>,
  scrollToSignUp: () => void,
) => {
  const { user } = useGetUser();
  const { updateUser } = useUpdateUser();
  const isInFront = useIsInFront(navigation);

  const onCreateHost = () => {
    if (!user) return scrollToSignUp();
    void run(async () => {
      await updateUser({ variables: { id: user.id, hostMode: true } });
      trackHostEvent(TrackEvent.HostAccountCreated);
      if (isInFront()) openFirstSpot();
    });
  };
  return { user, onCreateHost };
};
