type Amount = number | null | undefined;

/** An amount in dollars, or credits, as whole cents. Sums are made of them: binary fractions leave traces. */
export const inCents = (amount: Amount): number => Math.round((amount ?? 0) * 100);

export const sumOfAmounts = (amounts: readonly Amount[]): number =>
  amounts.reduce<number>((sum, amount) => sum + inCents(amount), 0) / 100;

/** An amount with its cents, as text. */
export const roundToTwo = (amount?: Amount) => amount?.toFixed(2) ?? 0;

/** Making a formatter is slow, on phones most of all. */
const numberFormats = new Map<string, Intl.NumberFormat>();

const americanNumber = (value: number, digits: number, style: 'currency' | 'decimal'): string => {
  // Most prices need none.
  if (Number.isInteger(value) && !digits && value >= 0 && value < 1000)
    return `${style === 'currency' ? '$' : ''}${value}`;
  const key = style + digits;
  let numberFormat = numberFormats.get(key);
  if (!numberFormat) {
    numberFormat = new Intl.NumberFormat('en-US', {
      style,
      currency: 'USD',
      minimumFractionDigits: digits,
      maximumFractionDigits: digits,
    });
    numberFormats.set(key, numberFormat);
  }
  return numberFormat.format(value);
};

/** Dollars or credits in American notation on every device, with decimals only when the amount has some. */
export const currencyFormat = (
  value?: Amount,
  digits = 2,
  forceDecimals = false,
  asCredits = false,
): string => {
  const amount = value || 0;
  const decimals = forceDecimals || !Number.isInteger(amount) ? digits : 0;
  if (!asCredits) return americanNumber(amount, decimals, 'currency');
  return `${americanNumber(amount, decimals, 'decimal')} ${amount === 1 ? 'credit' : 'credits'}`;
};

export const inCredits = (amount?: Amount): string => currencyFormat(amount, 2, false, true);

/** Dollars with their cents, also when there are none. */
export const inDollars = (amount: Amount): string => currencyFormat(amount, 2, true);

const FURTHER_DOG = 0.5;

/** What an hour costs for each dog of a visit: the full price for the first, half of it for the others. */
export const dogPrices = (price: number, dogs: number): number[] =>
  Array.from({ length: dogs }, (_, dog) => (dog === 0 ? price : price * FURTHER_DOG));

/** What a visit costs before discounts, unrounded. Half an hour is billed as three quarters. */
export const basePrice = (price: number, dogs: number, hours: number, extras = 0): number => {
  const amount = (hours === 0.5 ? 0.75 : hours) * price * (1 + FURTHER_DOG * (dogs - 1)) + extras;
  // Binary fractions leave some sums a trace off whole dollars.
  return Number(amount.toFixed(6));
};

/** Half a cent goes up, also where its binary fraction lies just below. */
const withCents = (amount: number): string => (amount + 1e-9).toFixed(2);

/** `basePrice` as text, with cents only when it has some or `forceDecimals` is set. */
export const totalBasePrice = (
  price: Amount,
  dogs: number,
  hours: number,
  extras = 0,
  forceDecimals: number | boolean = 0,
): string => {
  if (!price) return '0.00';
  const total = basePrice(price, dogs, hours, extras);
  return forceDecimals || !Number.isInteger(total) ? withCents(total) : String(total);
};

export const avgPricePerDog = (price: Amount, dogs: number): string | 0 =>
  price ? withCents(basePrice(price, dogs, 1) / dogs) : 0;

export const calcCreditsDiscount = (amount: number, credit?: { amount?: Amount } | null): number =>
  amount + (credit?.amount ?? 0);
