import { graphqlErrorString } from '@/data/client/errors';

const textOf = (value: unknown): string[] => {
  if (typeof value === 'string') return [value];
  if (value instanceof Error) return [graphqlErrorString(value) ?? ''];
  return value && typeof value === 'object' ? Object.values(value).flatMap(textOf) : [];
};

/** What the server says against a password or an address: a text, or texts by field. A lost network has a message. */
export const passwordFailure = (failure: unknown) => {
  const { error, errors } = Object(failure) as { error?: unknown; errors?: unknown };
  return textOf(errors ?? error ?? failure).join('\n') || 'Please try again later.';
};
