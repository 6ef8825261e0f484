/**
 * Small helpers that turn ratings and counts into text, tell whether a user has spots, and check
 * the form of an e-mail address.
 */
export const roundRating = (rating: number): string => rating.toFixed(2);

/** Grouped as the device's language does. */
export const formatLargeNumber = (count: number): string =>
  count > 1000 ? count.toLocaleString() : String(count);

export const isHost = (user?: { spots?: readonly unknown[] | null } | null): boolean =>
  Boolean(user?.spots?.length);

const LOCAL_PART = /[^\s@"<>()[\]\\.,;:]+(\.[^\s@"<>()[\]\\.,;:]+)*|".+"/;
const DOMAIN = /\[\d{1,3}(\.\d{1,3}){3}\]|([a-z\d-]+\.)+[a-z]{2,}/;
/**
 * The brackets keep each side's `|` on its own side of the "@", and the anchors reject a blank at
 * either end.
 */
const EMAIL = new RegExp(`^(${LOCAL_PART.source})@(${DOMAIN.source})$`, 'i');

export const isValidEmail = (text: string): boolean => EMAIL.test(text);
