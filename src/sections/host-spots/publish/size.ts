import { readDecimal } from '@/data/rules/decimals';
import { SPOT_SIZES } from '@/data/rules/spots/spotSizes';

/** A size of the list, or a text for one that isn't in it. */
export interface SizeChoice {
  listed: number | null;
  custom: string | null;
}

const isListed = (size: number | null | undefined) => size != null && String(size) in SPOT_SIZES;

export const sizeChoiceOf = (size?: number | null): SizeChoice => ({
  listed: size ?? null,
  custom: size == null || isListed(size) ? null : String(size),
});

/** "0,125" isn't 125 acres, nor "1,500" one and a half: such a comma could mean either. And "500 ft" are no acres. */
const isUnclear = (text: string) => /,\d{3}|\d\s*(?!ac)[a-z]/i.test(text);

const typedAcres = (text: string | null) => {
  if (!text?.trim()) return 0;
  return (isUnclear(text) ? null : readDecimal(text)) ?? NaN;
};

/** In acres; 0 or no number when the host has given none. */
export const acresOf = ({ listed, custom }: SizeChoice) =>
  listed !== null && isListed(listed) ? listed : typedAcres(custom);
