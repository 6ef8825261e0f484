import { type ReactNode, useEffect, useRef } from 'react';
import { crashlyticsError } from '@/data/analytics/crashReports';
import { isUnanswered } from '@/data/client/errors';
import { useUserId } from '@/data/operations/people/currentUser';
import { ErrorState } from './ErrorState';
import { LinkFailure } from './LinkFailure';
import { Loader } from './Loader';

interface LoaderScreenProps {
  loading?: boolean;
  error?: { message: string } | null;
  /** What the person reads. */
  errorText?: string;
  /** What failed to load, for the crash report. */
  crashReport?: string;
  /** For a page to which a link leads: it can be tried again when no answer came. */
  onRetryPress?: () => Promise<unknown>;
  children?: ReactNode;
}

/** A screen that waits for its data, or says that they can't be had. */
export const LoaderScreen = ({
  loading,
  error,
  errorText,
  crashReport,
  onRetryPress,
  children,
}: LoaderScreenProps) => {
  const { userId } = useUserId();
  const subject = crashReport || errorText || '';
  const seen = useRef<unknown>(null);

  useEffect(() => {
    // Callers may take what isn't there yet for missing.
    if (loading || !error || error === seen.current) return;
    seen.current = error;
    if (!userId) return;
    const reason = JSON.stringify(error.message);
    crashlyticsError(new Error(`Impossible to load the screen, ${subject}. Error: ${reason}`));
  }, [loading, error, userId, subject]);

  if (loading) return <Loader />;
  if (onRetryPress && isUnanswered(error)) {
    return <LinkFailure text={errorText ?? 'This page couldn’t be loaded.'} onRetryPress={onRetryPress} />;
  }
  if (error) return <ErrorState text={errorText} />;
  return children;
};
