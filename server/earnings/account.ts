/*
 * Stands in for a payment service: a host opens a page, presses a button, and a made-up bank
 * account is linked. Both the page and the button read the session from the address and answer 401
 * without one. Linking sets the account's id, which payoutAccounts shows, and the flag that
 * makePayouts looks at before it pays a host.
 */
import type { Answer } from '../reply';
import type { PersonRecord } from '../people/records';
import { personOfSession } from '../people/session';
import { sitePage } from '../sitePage';

export const payoutAccounts = ({ payoutAccountId }: PersonRecord) =>
  payoutAccountId
    ? [{ id: payoutAccountId, bankName: 'Puget Sound Bank', last4: '6789', currency: 'usd' }]
    : [];

/**
 * Both the target of the redirect and the key of its route, so the two can't drift apart.
 */
const FINISHED = '/host_account/earnings/method';

/** The page has no cookies: its address carries the session. */
const hostOf: (...request: Parameters<Answer>) => PersonRecord | undefined = (
  marketplace,
  { searchParams },
) =>
  personOfSession(
    marketplace,
    searchParams.get('xuuid') ?? searchParams.get('xemail'),
    searchParams.get('xtoken'),
  );

const onboardingPage: Answer = (...request) => {
  const host = hostOf(...request);
  if (!host) return sitePage('Please sign in', 'This page needs a session.', 401);
  const text = host.payoutEnabled
    ? 'Your bank account at Puget Sound Bank is linked.'
    : 'In the place of the payment service: this links a made-up bank account, and no money moves.';
  // Sent to this same address.
  const form = `<form method="post"><button>${host.payoutEnabled ? 'Done' : 'Link a test bank account'}</button></form>`;
  return sitePage('Payouts', `${text}${form}`);
};

const linkAccount: Answer = (...request) => {
  const host = hostOf(...request);
  if (!host) return sitePage('Please sign in', 'This page needs a session.', 401);
  // An id that exists is kept, so pressing the button again changes nothing; host 2 would get
  // acct_2.
  host.payoutAccountId ??= `acct_${host.id}`;
  host.payoutEnabled = true;
  // A 303 makes the browser fetch the next page with GET, so reloading it doesn't send the form
  // again.
  return { status: 303, headers: { Location: FINISHED }, body: '' };
};

/** The pages on which a host links a bank account; the app closes them at the last one. */
export const accountRequests: Record<string, Answer> = {
  'GET /host_account/onboarding': onboardingPage,
  'POST /host_account/onboarding': linkAccount,
  // Needs no session, as the redirect leaves the query behind.
  [`GET ${FINISHED}`]: () => sitePage('Payouts', 'All set. You can close this page.'),
};
