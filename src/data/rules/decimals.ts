/**
 * A number as people type it: before one or two last digits a comma is the decimal point, elsewhere it parts the
 * thousands. Null for anything else.
 */
export const readDecimal = (text: string): number | null => {
  const plain = text
    .trim()
    .replace(/,(\d{1,2})$/, '.$1')
    .replaceAll(',', '');
  return /^\d*\.?\d*$/.test(plain) && /\d/.test(plain) ? Number(plain) : null;
};
