import { visitLengthTextFormat } from '@/data/rules/timesOfDay';

/**
 * The lengths to choose from. The visit's own one stays possible whatever is offered by now; `onlyLonger` leaves out
 * the shorter ones.
 */
export const lengthOptions = (
  offered: readonly number[] | null | undefined,
  own: number,
  onlyLonger: boolean,
) =>
  [...new Set([own, ...(offered ?? [])])]
    .filter((length) => !onlyLonger || length >= own)
    .sort((one, other) => one - other)
    .map((length) => ({ value: length, label: visitLengthTextFormat(length) }));
