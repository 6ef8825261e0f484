import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { crashlyticsError } from '@/data/analytics/crashReports';
import { isUnanswered } from '@/data/client/errors';
import { useGetUser } from '@/data/operations/people/currentUser';
import { LinkFailure } from '@/ui/feedback/LinkFailure';
import { Loader } from '@/ui/feedback/Loader';

interface VisitLinkProps {
  id: string;
  request: { loading: boolean; error?: unknown; refetch: () => Promise<unknown> };
  failureText: string;
  /** Those who may open the visit. */
  people: readonly ({ id?: string | null } | null | undefined)[];
  /** Puts the visit's page in the place of this one. */
  onOpen: () => void;
  /** For everybody else. */
  children: ReactNode;
}

/** Where links to a visit arrive, on the guest's side and on the host's. */
export const VisitLink = ({ id, request, failureText, people, onOpen, children }: VisitLinkProps) => {
  const { user, loading: isLoadingUser, error: userError, refetch: readUser } = useGetUser();
  const loading = isLoadingUser || request.loading;
  const takesPart = !!user?.id && people.some((person) => person?.id === user.id);

  const open = useEffectEvent(onOpen);
  useEffect(() => {
    if (!loading && takesPart) open();
  }, [loading, takesPart]);

  const hasFailed = !!request.error && !!user?.id;
  useEffect(() => {
    if (hasFailed) crashlyticsError(new Error(`Impossible to load the screen, reservation ID: ${id}`));
  }, [hasFailed, id]);

  if (loading) return <Loader />;
  if (takesPart) return null;
  if (isUnanswered(request.error) || (!user && isUnanswered(userError))) {
    const tryAgain = () => Promise.all([!user && readUser(), request.refetch()]);
    return <LinkFailure text={failureText} onRetryPress={tryAgain} />;
  }
  return children;
};
