import { useEffect, useEffectEvent, useState } from 'react';
import { send } from '@/data/analytics/send';
import { type CurrentUser, useGetUser } from '@/data/operations/people/currentUser';
import { wasConfirmed } from '@/flows/sign-in/confirmation';

/**
 * Whether the link that led here has verified the address or number; undefined until it is known. A link that was used
 * before is refused, but what it confirmed stays verified.
 */
export const useVerified = (isVerified: (user: CurrentUser) => boolean) => {
  const { refetch } = useGetUser();
  const [verified, setVerified] = useState<boolean>();
  const visit = wasConfirmed();

  const find = useEffectEvent(async () => {
    const confirmed = await visit;
    const user = (await send(() => refetch()))?.data?.me;
    // Without a link to visit, as from a push message, the server has confirmed it already.
    return confirmed !== false || (!!user && isVerified(user));
  });
  // The same link may be visited again. After it has done its work the server refuses it.
  useEffect(() => {
    let isHere = true;
    void find().then((found) => isHere && setVerified((before) => before || found));
    return () => {
      isHere = false;
      setVerified((before) => before || undefined);
    };
  }, [visit]);
  return verified;
};
