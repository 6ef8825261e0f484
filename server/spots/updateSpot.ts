/*
 * Lets a host create, change, publish and turn off spots. An update first gets its fixed answers
 * in capitals and is then checked as a whole; only when nothing is refused does it reach the
 * record. Refusals come back as data with a path and a message, not as exceptions. Plain fields
 * are copied over together, while price, fencing, photos and publication have rules of their own.
 */
import {
  Enclosure,
  FenceHeight,
  HostPresencePreference,
  PresenceState,
  PrivateEntryState,
} from '../../src/data/schema/enumerations';
import { arranged, type ListItem } from '../arranged';
import { ownSpot } from '../bookings/access';
import { type Context, signedIn } from '../context';
import { newSpot } from './newSpot';
import type { SpotPhotoRecord, SpotRecord } from './records';
import { recommendedPrice } from './standing';

interface PhotoInput extends ListItem {
  caption?: string | null;
}

/** A field that wasn't sent is absent and stays as it is. */
type SpotUpdate = {
  /**
   * Photos are left out because they arrive as arranged lists instead of records.
   */
  [Field in Exclude<keyof SpotRecord, 'photos' | 'accessPhotos'>]?: SpotRecord[Field] | null;
} & {
  manualPrice?: number | null;
  fencingType?: string[] | null;
  photos?: PhotoInput[] | null;
  accessPhotos?: PhotoInput[] | null;
  publish?: boolean | null;
  confirmAvailability?: boolean | null;
};

/** What can't be empty, in the words of its host. */
const REQUIRED = [
  ['title', 'title'],
  ['manualPrice', 'price'],
  ['minimumLength', 'minimum length'],
  ['maximumDogsAllowed', 'number of dogs'],
  ['reservationDelayTime', 'notice'],
] as const;

/** Answers from a fixed list; they may arrive in lower case. */
const CHOICES = {
  enclosureType: Enclosure,
  fenceHeight: FenceHeight,
  hostPresencePreference: HostPresencePreference,
  dogsPresent: PresenceState,
  domesticAnimalsPresent: PresenceState,
  peoplePresent: PresenceState,
  privateEntry: PrivateEntryState,
};
const CHOICE_FIELDS = Object.keys(CHOICES) as (keyof typeof CHOICES)[];

/**
 * Fields that weren't sent must stay absent, or the later assignment would wipe the stored
 * answers. An empty answer becomes null and so clears the field.
 */
const inCapitals = (update: SpotUpdate): SpotUpdate => ({
  ...update,
  ...Object.fromEntries(
    CHOICE_FIELDS.filter((field) => field in update).map((field) => [
      field,
      update[field]?.toUpperCase() || null,
    ]),
  ),
});

const refusalsOf = (spot: SpotRecord, update: SpotUpdate) => {
  const refusals: { path: string[]; message: string }[] = [];
  // The host reads the path, too, as the beginning of the sentence.
  const refuse = (message: string, ...path: string[]) => refusals.push({ path, message });

  for (const [field, name] of REQUIRED) {
    // Only a field that was sent can be blank. The detour by String lets the number 0 pass, since
    // "0" isn't blank, while null and mere spaces are refused.
    if (field in update && !String(update[field] ?? '').trim()) refuse("can't be blank", name);
  }
  for (const field of CHOICE_FIELDS) {
    const answer = update[field];
    if (answer && !Object.values<string>(CHOICES[field]).includes(answer)) {
      refuse(`${answer} is not one of the answers.`);
    }
  }
  // A draft without a price gets one when it is published.
  if (update.manualPrice != null && update.manualPrice < 1 && update.manualPrice !== spot.price) {
    refuse('The price must be at least $1.');
  }
  // Laying the update over the spot checks the result and not just the input: a minimum of 3 sent
  // alone is refused when the stored maximum is 2. A maximum of null sets no limit.
  const { minimumLength, maximumLength, street, latitude, longitude } = { ...spot, ...update };
  if (maximumLength && minimumLength && maximumLength < minimumLength) {
    refuse('The maximum length of a booking must not be below the minimum length.');
  }
  // The address may already be stored or come with the same update. Position and street are
  // reported together under the street.
  if (update.publish && !(street && latitude && longitude)) refuse("can't be blank", 'street');
  return refusals;
};

/**
 * A caption that is absent or null keeps the old one, while an empty text replaces it.
 */
const arrangedPhotos = (photos: SpotPhotoRecord[], list: PhotoInput[]) =>
  arranged(photos, list).map((photo) => ({
    ...photo,
    caption: list.find(({ id }) => id === photo.id)?.caption ?? photo.caption,
  }));

/** Changes a spot, or makes a draft when no id is given. What it refuses is in the answer's `errors`. */
export const updateSpot = (_: unknown, { id, ...input }: SpotUpdate, context: Context) => {
  const { marketplace } = context;
  const now = marketplace.now().toISOString();
  // A new draft stays out of the marketplace's list until the end, so a refused one leaves no
  // trace there.
  const spot = id
    ? ownSpot(context, id)
    : newSpot({ id: marketplace.newId(), hostId: signedIn(context).id, updatedAt: now });

  const update = inCapitals(input);
  const errors = refusalsOf(spot, update);
  // This must come before the first assignment, so that a refusal leaves an existing spot
  // untouched.
  if (errors.length) return { spot: id ? spot : null, errors };

  // The names taken out either aren't fields of the record or need more than copying; everything
  // else can be assigned as it is.
  const { manualPrice, fencingType, photos, accessPhotos, publish, confirmAvailability, ...fields } = update;
  Object.assign(spot, fields, { updatedAt: now });
  // Neither 0 nor null changes the price.
  if (manualPrice) spot.price = manualPrice;
  // An empty list does count and removes all types; null leaves them alone.
  if (fencingType) spot.fencingTypes = fencingType;
  if (photos) spot.photos = arrangedPhotos(spot.photos, photos);
  if (accessPhotos) spot.accessPhotos = arrangedPhotos(spot.accessPhotos, accessPhotos);
  if (confirmAvailability) spot.inactiveWarning = false;
  if (publish) {
    // Publishing again keeps the first date.
    spot.publishedAt ??= now;
    // Runs after the fields are assigned, so that the average is taken for a state sent in the
    // same update.
    spot.price ||= recommendedPrice(marketplace, spot);
  }
  // A spot that is on again needs no date or reason for being off, not even ones sent along with
  // this update.
  if (fields.live) Object.assign(spot, { turnBackOnAt: null, turnOffReason: null });
  if (!id) marketplace.spots.push(spot);
  return { spot, errors };
};

/**
 * The date is cut to YYYY-MM-DD, and an empty reason is stored as null. Leaving either out clears
 * what was there from an earlier time.
 */
export const turnOffSpot = (
  _: unknown,
  { id, turnBackOnAt, turnOffReason }: { id: string } & Pick<SpotUpdate, 'turnBackOnAt' | 'turnOffReason'>,
  context: Context,
) =>
  Object.assign(ownSpot(context, id), {
    live: false,
    turnBackOnAt: turnBackOnAt?.slice(0, 10) ?? null,
    turnOffReason: turnOffReason || null,
  });
