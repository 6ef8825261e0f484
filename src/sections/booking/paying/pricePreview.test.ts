/*
 * Tests createPricePreview against a server that answers when the test says so. Each test starts
 * requests by selection, settles them in a chosen order, and checks both what the caller gets and
 * the last state reported.
 */
import { createPricePreview } from './pricePreview';

/** A server whose answers the test gives, in any order. */
const openPreview = () => {
  // Keyed by selection: asking again for the same one replaces the earlier entry, so answer()
  // settles the later request.
  const answers = new Map<string, { resolve: (price: number) => void; reject: (error: Error) => void }>();
  const ask = jest.fn(
    (selection: string) =>
      new Promise<number>((resolve, reject) => {
        answers.set(selection, { resolve, reject });
      }),
  );
  const onChange = jest.fn();
  const askPrice = createPricePreview<string, number>({ ask, onChange });
  return { askPrice, ask, answer: (selection: string) => answers.get(selection)!, onChange };
};

test('an older answer or failure that lands last changes nothing', async () => {
  const { askPrice, answer, onChange } = openPreview();
  // All three start before any answer lands, so just the third is the newest.
  const [one, two, three] = [askPrice('1 hour'), askPrice('2 hours'), askPrice('3 hours')];

  answer('1 hour').resolve(12);
  expect(await one).toBeUndefined();
  // The third request is still out, so the price of 12 is dropped and loading stays true.
  expect(onChange).toHaveBeenLastCalledWith({ price: undefined, loading: true, settled: false });

  answer('3 hours').resolve(36);
  expect(await three).toBe(36);
  answer('2 hours').reject(new Error('Too late'));
  expect(await two).toBeUndefined();
  expect(onChange).toHaveBeenLastCalledWith({ price: 36, loading: false, settled: true });
});

test('after a failure the old price stays, and the same selection is asked for again', async () => {
  const { askPrice, ask, answer, onChange } = openPreview();
  const first = askPrice('1 hour');
  answer('1 hour').resolve(12);
  await first;
  const failing = askPrice('2 hours');
  answer('2 hours').reject(new Error('No network'));
  expect(await failing).toBeUndefined();
  const error = new Error('No network');
  expect(onChange).toHaveBeenLastCalledWith({ price: 12, loading: false, settled: true, error });

  // The failure has cleared the pending request, so the same key is sent again: the third call of
  // ask.
  const again = askPrice('2 hours');
  answer('2 hours').resolve(24);
  expect(await again).toBe(24);
  expect(ask).toHaveBeenCalledTimes(3);
});

test('one request serves all who ask while it is on its way, and nobody after it', async () => {
  const { askPrice, ask, answer } = openPreview();
  const asked = [askPrice('1 hour'), askPrice('1 hour')];
  answer('1 hour').resolve(12);
  expect(await Promise.all(asked)).toEqual([12, 12]);
  expect(ask).toHaveBeenCalledTimes(1);

  // A finished answer isn't kept: the same selection now costs 22.
  const later = askPrice('1 hour');
  answer('1 hour').resolve(22);
  expect(await later).toBe(22);
});
