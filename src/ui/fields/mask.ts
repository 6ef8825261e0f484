export const digitsOf = (text: string) => text.replace(/\D/g, '');

/**
 * Writes digits into a mask such as "([000]) [000]-[0000]", whose zeros in brackets each take one. What the mask
 * has after the last digit stays away, for it could not be deleted. Digits too many for the mask follow at its
 * end: a country's numbers can be longer than the example that its mask was made from.
 */
export const applyMask = (mask: string, digits: string) => {
  let text = '';
  let used = 0;
  for (const sign of mask.replace(/[[\]]/g, '')) {
    if (used === digits.length) break;
    text += sign === '0' ? digits[used++] : sign;
  }
  return text + digits.slice(used);
};

/** The place behind so many of a text's digits. */
export const positionAfterDigits = (text: string, count: number) =>
  new RegExp(`^(\\D*\\d){${count}}`).exec(text)?.[0].length ?? text.length;
