/**
 * The number in a typed text, also with a unit beside it. Before one or two last digits a comma is the decimal point,
 * elsewhere it parts the thousands. Null when there is no number, or more than one.
 */
export const readDecimal = (text: string): number | null => {
  const plain = text.replace(/,(?=\d\d?(?!\d))/g, '.').replaceAll(',', '');
  const number = /^[^\d.-]*(\d*\.?\d+)\D*$/.exec(plain)?.[1];
  return number ? Number(number) : null;
};
