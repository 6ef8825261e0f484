/**
 * Builds labelled options for a number of dogs, counting up from 1 or following a given list in
 * its own order.
 */
interface DogCount {
  label: string;
  value: number;
}

// The blank after "1 dog" belongs to the label.
export const dogsListOptions = (count?: number | null): DogCount[] =>
  Array.from({ length: count ?? 20 }, (_, index) => ({
    label: index === 0 ? '1 dog ' : `${index + 1} dogs`,
    value: index + 1,
  }));

export const createDogsListOptions = (counts: readonly number[]): DogCount[] =>
  counts.map((value, index) => {
    // A 1 gets the blank only in first place: [2, 1] ends in a plain "1 dog".
    if (value !== 1) return { label: `${value} dogs`, value };
    return { label: index === 0 ? '1 dog ' : '1 dog', value };
  });
