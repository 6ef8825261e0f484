/** As it is printed on a card: "03/27". */
export const getExpireDate = (month: number, year: number) => {
  const text = String(year);
  return `${String(month).padStart(2, '0')}/${text.length === 2 ? text : text.slice(2, 4)}`;
};

/** The payment service's reason, without the words that mean nothing to a guest, and what to do about it. */
export const cardErrorText = (reason = '') =>
  reason.replace('Provide invalid account', '').replace('.', '. ') +
  'Please update your default credit card details or switch to a different default card, then try again.';
