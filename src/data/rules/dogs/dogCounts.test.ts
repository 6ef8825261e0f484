/*
 * Checks both builders of dog options, where the blank after "1 dog" depends on its place.
 */
import { createDogsListOptions, dogsListOptions } from './dogCounts';

const labels = (options: { label: string }[]) => options.map(({ label }) => label);

test('counts of dogs, the first with the blank that belongs to it', () => {
  expect(labels(dogsListOptions(3))).toEqual(['1 dog ', '2 dogs', '3 dogs']);
  // Null falls back to 20 options, whereas 0 is kept and gives an empty list.
  expect(dogsListOptions(null).at(-1)).toEqual({ label: '20 dogs', value: 20 });
  expect(dogsListOptions(0)).toEqual([]);
  expect(labels(createDogsListOptions([1, 2]))).toEqual(['1 dog ', '2 dogs']);
  expect(createDogsListOptions([2, 1])).toEqual([
    { label: '2 dogs', value: 2 },
    { label: '1 dog', value: 1 },
  ]);
});
