export interface PricePreviewState<Price> {
  /** The latest answer; none before the first. After a failure it is that of an older selection. */
  price: Price | undefined;
  /** The newest request is on its way. */
  loading: boolean;
  /** A request has ended, in an answer or a failure. */
  settled: boolean;
  /** Why the newest request failed. */
  error?: unknown;
}

interface PricePreviewOptions<Selection, Price> {
  ask: (selection: Selection) => Promise<Price>;
  onChange: (state: PricePreviewState<Price>) => void;
}

/**
 * Keeps the price of a selection that changes. Answers may overtake each other, so requests are numbered and only
 * the newest one counts, in its answer and in its failure.
 */
export const createPricePreview = <Selection, Price>({
  ask,
  onChange,
}: PricePreviewOptions<Selection, Price>) => {
  let state: PricePreviewState<Price> = { price: undefined, loading: false, settled: false };
  let newest = 0;
  /** The newest request, while it is on its way. */
  let pending: { key: string; answer: Promise<Price | undefined> } | undefined;

  const change = (next: Partial<PricePreviewState<Price>>) => {
    state = { ...state, ...next };
    onChange(state);
  };

  const request = async (selection: Selection, number: number) => {
    try {
      const price = await ask(selection);
      if (number !== newest) return undefined;
      pending = undefined;
      change({ price, loading: false, settled: true });
      return price;
    } catch (error) {
      if (number !== newest) return undefined;
      pending = undefined;
      change({ loading: false, settled: true, error });
      return undefined;
    }
  };

  /**
   * The price of that selection as the server has it now: credits may have been spent elsewhere since the last
   * answer. None after a failure or a newer request.
   */
  return (selection: Selection) => {
    const key = JSON.stringify(selection);
    if (pending?.key === key) return pending.answer;
    newest += 1;
    change({ loading: true, error: undefined });
    const answer = request(selection, newest);
    pending = { key, answer };
    return answer;
  };
};
