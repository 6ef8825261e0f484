import { roundRating } from '@/data/rules/formats';

export type Star = 'full' | 'half' | 'empty';

/** The five stars of a rating. Half of one shows from x.50 to x.59 only. */
export const starsOf = (rating?: number | null): Star[] => {
  const rounded = roundRating(rating ?? 0);
  const halfStar = rounded.includes('.5') && Math.ceil(Number(rounded));
  return [1, 2, 3, 4, 5].map((star) => {
    if (star === halfStar) return 'half';
    return star <= Number(rounded) ? 'full' : 'empty';
  });
};
