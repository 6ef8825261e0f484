/*
 * Turns a short outline into a complete spot record by laying it over layers of defaults. Lists of
 * icons become amenity names, scenes become photos, and numbers of days become dates counted from
 * the marketplace's clock. The page views are computed from the id, so the same id and the same
 * month give the same figures.
 */
import type { Records } from '../records';
import { dayOf } from '../time';
import { amenityNames } from './amenities';
import { newSpot } from './newSpot';
import { picture, type Scene } from './pictures';
import type { SpotRecord } from './records';

/** What tells a sample spot from the others; the rest is the usual. */
export type SpotOutline = Partial<SpotRecord> &
  Pick<SpotRecord, 'id' | 'hostId' | 'title' | 'price'> & {
    /** Names of their pictures, whatever their category. */
    amenityIcons: string[];
    scenes: Scene[];
    publishedDaysAgo?: number;
    turnBackOnInDays?: number;
  };

const USUAL = {
  country: 'United States',
  live: true,
  hostPresencePreference: 'PREFER_NOT_MEET',
  rules: 'Please pick up after your dog and close the gate behind you.',
  instructions: 'Park in the driveway and enter by the side gate. The latch lifts up.',
  enclosureType: 'FULLY_FENCED',
  fenceHeight: 'FT_5',
  fencingTypes: ['WOOD_PRIVACY'],
  gaps: false,
  dogsPresent: 'NO',
  domesticAnimalsPresent: 'NO',
  peoplePresent: 'NO',
  privateEntry: 'YES',
};

const CAPTIONS: Record<Scene, string> = {
  meadow: 'Room to run',
  wood: 'Among the trees',
  beach: 'The shore',
  water: 'The water',
  hall: 'Inside',
};

/** Twelve months that grow towards the present one. */
const dailyViews = (id: string, now: Date) =>
  Array.from({ length: 12 }, (_, month) => {
    const date = new Date(now);
    // Setting the day to 1 along with the month keeps a run on the 31st from spilling into the
    // following month.
    date.setUTCMonth(date.getUTCMonth() - 11 + month, 1);
    // Spot 101 starts at 20 + 707 % 40 = 47 views and ends, eleven months later, at 47 + 99 = 146.
    return { date: dayOf(date), views: 20 + ((Number(id) * 7) % 40) + month * 9 };
  });

export const sampleSpot = (
  { now, daysFromNow }: Records,
  outline: SpotOutline,
  region: Partial<SpotRecord>,
): SpotRecord => {
  // The names taken out here are instructions for building the spot and must not end up in the
  // record. Without a value of its own, a spot was published 400 days ago and so doesn't count as
  // new.
  const { amenityIcons, scenes, publishedDaysAgo = 400, turnBackOnInDays, ...record } = outline;
  const { id, hostId } = record;
  const publishedAt = daysFromNow(-publishedDaysAgo);
  // A photo's id is the spot's id and a two-digit number: the first photo of spot 101 is 10101 and
  // its gate is 10150.
  const photo = (scene: Scene, number: number, caption: string) => ({
    id: `${id}${String(number).padStart(2, '0')}`,
    image: picture(scene, Number(id) + number),
    caption,
    providedById: hostId,
    createdAt: publishedAt,
  });
  // Later entries win, so the outline's own fields come last and can replace any default above
  // them.
  return {
    ...newSpot({ id, hostId, updatedAt: daysFromNow(-3) }),
    ...USUAL,
    ...region,
    publishedAt,
    turnBackOnAt: turnBackOnInDays ? daysFromNow(turnBackOnInDays).slice(0, 10) : null,
    essentialAmenities: amenityNames('essentialAmenities', amenityIcons),
    dogsAmenities: amenityNames('dogsAmenities', amenityIcons),
    peopleAmenities: amenityNames('peopleAmenities', amenityIcons),
    venueAmenities: amenityNames('venueAmenities', amenityIcons),
    photos: scenes.map((scene, i) => photo(scene, i + 1, CAPTIONS[scene])),
    accessPhotos: [photo('meadow', 50, 'The gate')],
    dailyViews: dailyViews(id, now()),
    ...record,
  };
};
