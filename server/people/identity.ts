import { randomUUID } from 'node:crypto';
import { json } from 'node:stream/consumers';
import { type Context, signedIn } from '../context';
import type { Answer } from '../reply';

/** Each answer begins a new check, until one was handed in. */
export const hostVerification = (_: unknown, __: unknown, context: Context) => {
  const viewer = signedIn(context);
  if (!viewer.identityCheck?.submitted) {
    viewer.identityCheck = {
      sessionId: `vs_${randomUUID()}`,
      ephemeralSecret: `ek_${randomUUID()}`,
      submitted: false,
    };
  }
  const { submitted, ...check } = viewer.identityCheck;
  return {
    ...check,
    status: viewer.stripeVerified ? 'VERIFIED' : submitted ? 'PROCESSING' : 'REQUIRES_INPUT',
  };
};

/** In the place of the payment service: the browser's identity sheet hands in a check by its secret. */
export const submitIdentity: Answer = async ({ people }, _, request) => {
  const { ephemeralSecret } = (await json(request).catch(() => ({}))) as { ephemeralSecret?: string };
  const check = people
    .map(({ identityCheck }) => identityCheck)
    .find((candidate) => candidate && candidate.ephemeralSecret === ephemeralSecret);
  if (!check || check.submitted) return { status: 422, body: { error: 'This check is over.' } };
  check.submitted = true;
  return { status: 200, body: {} };
};
