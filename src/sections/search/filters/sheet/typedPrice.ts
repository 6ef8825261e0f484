interface TypedPrice {
  dollars: string;
  /** A decimal separator was typed: the digits that follow it are cents. */
  hasPoint?: boolean;
}

/** Prices are whole dollars. The text may come at once or letter by letter, and then shows none of the cents. */
export const typePrice = (text: string, { dollars, hasPoint }: TypedPrice): TypedPrice => {
  if (hasPoint && text.length > dollars.length && text.startsWith(dollars)) return { dollars, hasPoint };
  const point = text.includes('.') ? text.indexOf('.') : text.indexOf(',');
  const whole = point < 0 ? text : text.slice(0, point);
  return { dollars: whole.replaceAll(/\D/g, '').slice(0, 6), hasPoint: point >= 0 };
};
