import { requestError } from '@/data/client/errors';

/** What the host reads of a failed upload. */
export const photoFailureText = (failure: unknown) => {
  const { networkError, clientErrors, message } = requestError(failure);
  if (networkError && !networkError.statusCode) {
    return 'Network bad connect. Please check your internet connection';
  }
  // Only the marketplace speaks to people: what a storage and a phone say of a broken transfer is for machines.
  const detail = !networkError && !clientErrors && message;
  return ['Something went wrong during the process. Please try again.', detail].filter(Boolean).join(' ');
};

/** For the crash report. Errors hide their message from JSON. */
export const photoFailureRecord = (failure: unknown) =>
  JSON.stringify(failure instanceof Error ? { name: failure.name, message: failure.message } : failure);
