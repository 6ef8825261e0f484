type Amount = number | null | undefined;

/** An amount in dollars, or credits, as whole cents. Sums are made of them: binary fractions leave traces. */
export const inCents = (amount: Amount): number => Math.round((amount ?? 0) * 100);

export const sumOfAmounts = (amounts: readonly Amount[]): number =>
  amounts.reduce<number>((sum, amount) => sum + inCents(amount), 0) / 100;
