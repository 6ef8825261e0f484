/*
 * Chains the links that an operation passes, in order, on its way to the server over HTTP, and
 * adds the headers that tell whose request it is.
 */
import { SetContextLink } from '@apollo/client/link/context';
import { isProd } from '../environment';
import { sessionDoubts } from '../session/sessionDoubts';
import { readOwnSession } from '../session/storedSession';
import { askedAhead } from './askedAhead';
import { newestAnswer } from './newestAnswer';
import { basicAuthorization } from './plainHttp';
import { uploadTransport } from './uploadTransport';

/** Whose request it is; no headers for a signed-out user. */
export const sessionHeaders = async (): Promise<Record<string, string>> => {
  try {
    const { userUuid, userEmail, userToken } = await readOwnSession();
    const name = userUuid || userEmail;
    // Spreading an empty string or undefined adds nothing, so a missing value sends no header at
    // all.
    return { ...(name && { 'X-USER-EMAIL': name }), ...(userToken && { 'X-USER-TOKEN': userToken }) };
  } catch {
    // The failure itself may quote the session's token.
    console.warn('The stored session is unreadable; the request goes out without it.');
    return {};
  }
};

/**
 * Later spreads win, so the session's headers replace any of the same name in the context.
 * `sessionHeaders` runs again for each operation.
 */
const identify = new SetContextLink(async ({ headers }) => ({
  credentials: 'omit',
  headers: {
    ...headers,
    ...(!isProd && basicAuthorization),
    ...(await sessionHeaders()),
  },
}));

export const httpTransport = askedAhead.concat(newestAnswer, sessionDoubts, identify, uploadTransport);
