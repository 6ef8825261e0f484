/*
 * Runs the price preview against a server whose promises the test settles by hand. Each test asks
 * for prices by selection, settles the requests in an order of its choice, then compares what the
 * caller was given with the last state told to onChange. That shows which requests may still
 * change the state.
 */
import { createPricePreview } from './pricePreview';

/** A server whose answers the test gives, in any order. */
const openPreview = () => {
  // Keyed by selection, so asking again for the same one replaces its handles. They exist as soon
  // as askPrice returns, because ask runs before the first await.
  const answers = new Map<string, { resolve: (price: number) => void; reject: (error: Error) => void }>();
  const ask = jest.fn(
    (selection: string) =>
      new Promise<number>((resolve, reject) => {
        answers.set(selection, { resolve, reject });
      }),
  );
  const onFailure = jest.fn();
  const onChange = jest.fn();
  const askPrice = createPricePreview<string, number>({ ask, onFailure, onChange });
  return { askPrice, ask, onFailure, answer: (selection: string) => answers.get(selection)!, onChange };
};

test('an older answer or failure that lands last changes nothing', async () => {
  const { askPrice, answer, onFailure, onChange } = openPreview();
  const [one, two, three] = [askPrice('1 hour'), askPrice('2 hours'), askPrice('3 hours')];

  answer('1 hour').resolve(12);
  expect(await one).toBeUndefined();
  expect(onChange).toHaveBeenLastCalledWith({ price: undefined, loading: true, settled: false });

  answer('3 hours').resolve(36);
  expect(await three).toBe(36);
  // Request 2 is no longer the newest, 3 is, so its failure ends before onFailure.
  answer('2 hours').reject(new Error('Too late'));
  expect(await two).toBeUndefined();
  expect(onFailure).not.toHaveBeenCalled();
  expect(onChange).toHaveBeenLastCalledWith({ price: 36, loading: false, settled: true });
});

test('after a failure the old price stays, and the same selection is asked for again', async () => {
  const { askPrice, ask, answer, onFailure, onChange } = openPreview();
  const first = askPrice('1 hour');
  answer('1 hour').resolve(12);
  await first;
  const failing = askPrice('2 hours');
  answer('2 hours').reject(new Error('No network'));
  expect(await failing).toBeUndefined();
  expect(onFailure).toHaveBeenCalledTimes(1);
  expect(onChange).toHaveBeenLastCalledWith({ price: 12, loading: false, settled: true });

  const again = askPrice('2 hours');
  answer('2 hours').resolve(24);
  expect(await again).toBe(24);
  // Served from the kept answer: the three calls are "1 hour", the failed "2 hours" and its
  // repeat.
  expect(await askPrice('2 hours')).toBe(24);
  expect(ask).toHaveBeenCalledTimes(3);
});
