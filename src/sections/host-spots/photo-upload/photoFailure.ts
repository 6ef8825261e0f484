import { requestError } from '@/data/client/errors';
import type { UploadAnswer } from '@/flows/upload/uploadFile';

const isTransfer = (failure: unknown): failure is UploadAnswer =>
  typeof failure === 'object' && failure !== null && 'status' in failure && 'text' in failure;

/** What the host reads of a failed upload. */
export const photoFailureText = (failure: unknown) => {
  const { networkError, message } = requestError(failure);
  if (networkError && !networkError.statusCode) {
    return 'Network bad connect. Please check your internet connection';
  }
  // A storage that refuses answers with a page for machines.
  const detail = isTransfer(failure) ? !failure.status && failure.text : !networkError && message;
  return ['Something went wrong during the process. Please try again.', detail].filter(Boolean).join(' ');
};

/** For the crash report. Errors hide their message from JSON. */
export const photoFailureRecord = (failure: unknown) =>
  JSON.stringify(failure instanceof Error ? { name: failure.name, message: failure.message } : failure);
