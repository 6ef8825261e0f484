import dayjs, { type PluginFunc } from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import isBetween from 'dayjs/plugin/isBetween';
import isToday from 'dayjs/plugin/isToday';
import isTomorrow from 'dayjs/plugin/isTomorrow';
import isYesterday from 'dayjs/plugin/isYesterday';
import utc from 'dayjs/plugin/utc';

const MINUTE = 60_000;

/** What the library keeps in a value. `$d` is shifted by the offset, and read in UTC or the device's zone. */
interface Value {
  $d: Date;
  $u?: boolean;
  $offset?: number;
  $x: { $localOffset?: number };
}

/** The methods as the library itself calls them, with arguments that its types leave out. */
interface Methods {
  utcOffset(...change: unknown[]): unknown;
  toDate(kind?: 's'): Date;
  format(pattern?: string): string;
}

/** The library never combines UTC mode and an offset; `inZone` does. */
const isZoned = (value: Value) => Boolean(value.$u) && value.$offset !== undefined;

/**
 * The library reads a value with an offset in the device's zone, and so shows and counts wrong hours when the
 * device changes its clocks. With this plugin such a value may be in UTC mode, where no clock ever changes.
 */
export const fixTimezoneToDate: PluginFunc = (_, { prototype }) => {
  const original: Methods = Object.assign({}, prototype);

  Object.assign(prototype, {
    valueOf(this: Value) {
      if (this.$offset === undefined) return this.$d.getTime();
      const localOffset = this.$x.$localOffset ?? this.$d.getTimezoneOffset();
      return this.$d.getTime() - (this.$offset + localOffset) * MINUTE;
    },
    utcOffset(this: Value, ...change: unknown[]) {
      return isZoned(this) && change.length === 0 ? this.$offset : original.utcOffset.apply(this, change);
    },
    toDate(this: Value, kind?: 's') {
      return isZoned(this) && kind === 's' ? new Date(this.$d) : original.toDate.call(this, kind);
    },
    /** A date that the server has left out shows nothing, where the library writes "Invalid Date". */
    format(this: Value, pattern?: string) {
      if (Number.isNaN(this.$d.getTime())) return '';
      return original.format.call(this, pattern ?? (isZoned(this) ? 'YYYY-MM-DDTHH:mm:ssZ' : undefined));
    },
  });
};

// "Today" and its neighbours are the device's; `dayWord` tells those of a spot.
[utc, advancedFormat, isBetween, isToday, isTomorrow, isYesterday].forEach((plugin) => dayjs.extend(plugin));
// The last one, since others replace the same methods.
dayjs.extend(fixTimezoneToDate);

/** The library with its plugins: a module runs when it is first used, so nobody else may hand it out. */
export { dayjs };
export type { Dayjs, ManipulateType } from 'dayjs';
