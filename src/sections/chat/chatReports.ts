import { crashlyticsError, crashlyticsLog } from '@/data/analytics/crashReports';
import { graphqlErrorError, requestError } from '@/data/client/errors';

/** What crash reports learn of a failure in the chat, beside the error itself. */
const report = (step: string, error: unknown, details?: object) => {
  const { message, networkError } = requestError(error);
  crashlyticsLog({ [step]: message, statusCode: networkError?.statusCode, ...details });
  crashlyticsError(error);
};

export const trackCreateChannelError = (error: unknown, variables: object) =>
  report('createChannel', error, { variables });

export const trackLoadMessageError = (error: unknown) => report('loadMessages', error);

export const trackSenMessageError = (error: unknown) => report('sendMessageCatch', error);

/** A lost connection is no fault of the app: it is only noted. */
export const trackFetchingData = (error: unknown) => {
  const { networkError } = requestError(error);
  if (networkError)
    crashlyticsLog(`Dialog screen, network error status: ${networkError.statusCode ?? networkError.message}`);
  else crashlyticsError(graphqlErrorError(error));
};
