/**
 * Types the one part of xdate that is used here, the short day names of each locale.
 */
declare module 'xdate' {
  export const locales: Record<string, { dayNamesShort: string[] }>;
}
