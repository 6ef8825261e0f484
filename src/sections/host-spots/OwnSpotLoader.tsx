/*
 * Loads a spot and the current user and compares the two. When the user is the spot's host, onOwn
 * is called from an effect; otherwise the children are rendered inside LoaderScreen, which also
 * gets the loading state, the errors and the retry.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { useGetUser } from '@/data/operations/people/currentUser';
import { type HostSpot, useGetHostSpot } from '@/data/operations/spots/hostSpots';
import { LoaderScreen } from '@/ui/feedback/LoaderScreen';

interface OwnSpotLoaderProps {
  id: string;
  /** Opens what the link leads to, for the spot's host alone. */
  onOwn: (spot: HostSpot) => void;
  crashReport: string;
  /** For everybody else. */
  children: ReactNode;
}

/** Where links to the pages of a host's spot arrive. */
export const OwnSpotLoader = ({ id, onOwn, crashReport, children }: OwnSpotLoaderProps) => {
  const { spot, loading: isLoadingSpot, error: spotError, refetch } = useGetHostSpot(id, undefined, 'none');
  const { user, loading: isLoadingUser, error: userError, refetch: readUser } = useGetUser();
  // The host's id has to exist first: with both records missing, undefined would equal undefined
  // and count as a match.
  const isOwn = !!spot?.host?.id && spot.host.id === user?.id;

  const open = useEffectEvent(() => {
    if (spot) onOwn(spot);
  });
  // Depends on isOwn alone, so a spot read again doesn't open the page twice. The effect event
  // still sees the latest spot and onOwn.
  useEffect(() => {
    if (isOwn) open();
  }, [isOwn]);

  // A user error counts only while there is no user, and a retry reads the user again only in that
  // case.
  return (
    <LoaderScreen
      loading={isLoadingSpot || isLoadingUser}
      error={spotError ?? (user ? undefined : userError)}
      errorText="Spot can't be loaded"
      crashReport={`${crashReport}, spot ID: ${id}`}
      onRetryPress={() => Promise.all([!user && readUser(), refetch()])}
    >
      {!isOwn && children}
    </LoaderScreen>
  );
};
