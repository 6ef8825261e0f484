import { CombinedGraphQLErrors, LinkError, ServerError, ServerParseError } from '@apollo/client/errors';

interface Failure {
  message?: string;
}

/** What the server, the client or the network said about a failed request; also a plain error or record. */
export interface RequestError extends Failure {
  graphQLErrors?: readonly (Failure & {
    path?: readonly (string | number)[];
    extensions?: Record<string, unknown>;
  })[];
  clientErrors?: readonly Failure[];
  /** `statusCode` is there when the server answered with a failure status. */
  networkError?: (Error & { statusCode?: number }) | null;
}

/** In place of what is said to developers: a link, a status code, where an answer isn't JSON, a class of Android's. */
const IN_WORDS = 'Something went wrong. Please try again.';

/** Phones give the errors of their own modules a code. */
const isNative = (error: Error) => 'code' in error && typeof error.code === 'string';

/** Brings the GraphQL client's own errors into the shape that callers know; anything else keeps its fields. */
export const requestError = (error: unknown): RequestError => {
  if (CombinedGraphQLErrors.is(error)) return { message: error.message, graphQLErrors: error.errors };
  if (error instanceof Error && LinkError.is(error)) {
    const isTechnical = ServerError.is(error) || ServerParseError.is(error) || isNative(error);
    return { message: isTechnical ? IN_WORDS : error.message, networkError: error };
  }
  if (error instanceof Error && (error.name === 'Invariant Violation' || isNative(error))) {
    return { message: IN_WORDS, clientErrors: [error] };
  }
  return typeof error === 'object' && error !== null ? error : {};
};

/** Whether no answer came, so that nobody knows whether there is what was asked for. */
export const isUnanswered = (error: unknown) => !!requestError(error).networkError;

const joined = (failures: readonly Failure[] | undefined) =>
  failures?.map(({ message }) => message).join(' ');

/** The text that users see; none without a failure. */
export const graphqlErrorString = (error?: unknown) => {
  const { message, graphQLErrors, clientErrors, networkError } = requestError(error);
  return message || joined(graphQLErrors) || joined(clientErrors) || networkError?.message || undefined;
};

/** An error object for crash reports. */
export const graphqlErrorError = (error?: unknown): Error => {
  const { message, graphQLErrors, clientErrors, networkError } = requestError(error);
  const [first] = [...(graphQLErrors ?? []), ...(clientErrors ?? [])];
  if (first) return new Error(first.message);
  return networkError ?? new Error(message);
};

/** One line for the first of the errors that a change of a spot returns beside its result. */
export const graphqlRequestsErrorsParses = (
  errors?: readonly { message: string; path?: readonly string[] | null }[] | null,
) => {
  const [first] = errors ?? [];
  return first ? [...(first.path ?? []), first.message].join(' ') : '';
};
