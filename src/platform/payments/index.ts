import {
  initPaymentSheet,
  initStripe,
  type PaymentSheet,
  presentPaymentSheet,
  type StripeError,
} from '@stripe/stripe-react-native';
import type { CardSheet, Payments } from './types';

const setupParams = (sheet: CardSheet): PaymentSheet.SetupParams => ({
  merchantDisplayName: sheet.merchantName,
  allowsDelayedPaymentMethods: true,
  primaryButtonLabel: sheet.buttonLabel,
  appearance: { primaryButton: { colors: { background: sheet.buttonColor } } },
  applePay: { merchantCountryCode: 'US' },
  googlePay: {
    merchantCountryCode: 'US',
    currencyCode: 'USD',
    amount: String(sheet.amount),
    testEnv: sheet.isTest,
  },
  intentConfiguration: {
    mode: { currencyCode: 'USD', setupFutureUsage: 'OffSession' },
    // The sheet waits until it is answered.
    confirmHandler: ({ id }, _, answer) => {
      sheet.saveCard(id).then(
        (clientSecret) => answer({ clientSecret }),
        ({ message }: Error) => answer({ error: { code: 'Failed', message, localizedMessage: message } }),
      );
    },
  },
});

/** What Stripe says of a card is for people. Any other failure has a code, like those of all native modules. */
const failureOf = ({ type, code, message }: StripeError<string>) =>
  Object.assign(new Error(message), type !== 'card_error' && { code });

const prepare = async (sheet: CardSheet) => {
  const { error } = await initPaymentSheet(setupParams(sheet));
  if (error) throw failureOf(error);
};

/** The sheet that Stripe holds. A screen that was opened meanwhile may have put its own in the place. */
let prepared: { sheet: CardSheet; ready: Promise<void> } | undefined;

const prepareCardSheet = async (sheet: CardSheet) => {
  if (prepared?.sheet !== sheet) {
    // One after the other, or the older sheet might end up in the place of the newer.
    const last = prepared?.ready.catch(() => undefined) ?? Promise.resolve();
    prepared = { sheet, ready: last.then(() => prepare(sheet)) };
  }
  const { ready } = prepared;
  try {
    await ready;
  } catch (error) {
    if (prepared?.ready === ready) prepared = undefined;
    throw error;
  }
};

export const payments: Payments = {
  start: async (options) => initStripe(options),
  prepareCardSheet,
  presentCardSheet: async (sheet) => {
    await prepareCardSheet(sheet);
    const { error, didCancel } = await presentPaymentSheet();
    if (didCancel || error?.code === 'Canceled') return false;
    if (error) throw failureOf(error);
    // Stripe throws a sheet away once it has saved a card.
    prepared = undefined;
    return true;
  },
  dismissCardSheet: () => undefined,
};
