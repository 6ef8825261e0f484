/** Stripe's public test numbers, each with the payment method that stands for it. */
const TEST_CARDS: Record<string, string> = {
  '4242424242424242': 'pm_card_visa',
  '5555555555554444': 'pm_card_mastercard',
  '378282246310005': 'pm_card_amex',
  // Refused when it is saved, and when it is charged.
  '4000000000000002': 'pm_card_visa_chargeDeclined',
  '4000000000000341': 'pm_card_chargeCustomerFail',
};

export const testPaymentMethod = (cardNumber: string) => {
  const id = TEST_CARDS[cardNumber.replace(/\D/g, '')];
  if (!id) throw new Error('This is no test card. Please use a test number, such as 4242 4242 4242 4242.');
  return id;
};
