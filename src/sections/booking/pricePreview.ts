export interface PricePreviewState<Price> {
  /** The latest answer; none before the first. After a failure it is that of an older selection. */
  price: Price | undefined;
  /** The newest request is on its way. */
  loading: boolean;
  /** A request has ended, in an answer or a failure. */
  settled: boolean;
}

interface PricePreviewOptions<Selection, Price> {
  ask: (selection: Selection) => Promise<Price>;
  onChange: (state: PricePreviewState<Price>) => void;
  onFailure: (error: unknown) => void;
}

/**
 * Keeps the price of a selection that changes. Answers may overtake each other, so requests are numbered and only
 * the newest one counts, in its answer and in its failure.
 */
export const createPricePreview = <Selection, Price>({
  ask,
  onChange,
  onFailure,
}: PricePreviewOptions<Selection, Price>) => {
  let state: PricePreviewState<Price> = { price: undefined, loading: false, settled: false };
  let newest = 0;
  /** What the newest request asked for, unless it failed. */
  let current: { key: string; answer: Promise<Price | undefined> } | undefined;

  const change = (next: Partial<PricePreviewState<Price>>) => {
    state = { ...state, ...next };
    onChange(state);
  };

  const request = async (selection: Selection, number: number) => {
    try {
      const price = await ask(selection);
      if (number !== newest) return undefined;
      change({ price, loading: false, settled: true });
      return price;
    } catch (error) {
      if (number !== newest) return undefined;
      current = undefined;
      change({ loading: false, settled: true });
      onFailure(error);
      return undefined;
    }
  };

  /** The price of that selection, from the server unless it is at hand; none after a failure or a newer request. */
  return (selection: Selection) => {
    const key = JSON.stringify(selection);
    if (current?.key === key) return current.answer;
    newest += 1;
    change({ loading: true });
    const answer = request(selection, newest);
    current = { key, answer };
    return answer;
  };
};
