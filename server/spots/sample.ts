import type { Marketplace } from '../marketplace';
import { GUEST_ID } from '../people/sample';
import { amenityNames } from './amenities';
import { newSpot } from './newSpot';
import { picture, type Scene } from './pictures';
import type { SpotRecord } from './records';
import { AUSTIN_SPOTS } from './sampleAustin';
import { SEATTLE_SPOTS } from './sampleSeattle';

/** What tells a sample spot from the others; the rest is the usual. */
export type SpotOutline = Partial<SpotRecord> &
  Pick<SpotRecord, 'id' | 'hostId' | 'title' | 'price'> & {
    /** Names of their pictures, whatever their category. */
    amenityIcons: string[];
    scenes: Scene[];
    publishedDaysAgo?: number;
    turnBackOnInDays?: number;
  };

const WASHINGTON = { state: 'Washington', stateShort: 'WA', timezone: 'America/Los_Angeles' };
const TEXAS = { state: 'Texas', stateShort: 'TX', timezone: 'America/Chicago' };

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

export const sampleSpots = ({ people, spots, now, daysFromNow }: Marketplace) => {
  const dateFromNow = (days: number) => daysFromNow(days).slice(0, 10);

  /** Twelve months that grow towards the present one. */
  const dailyViews = (id: string) =>
    Array.from({ length: 12 }, (_, month) => {
      const date = new Date(now());
      date.setUTCMonth(date.getUTCMonth() - 11 + month, 1);
      return { date: date.toISOString().slice(0, 10), views: 20 + ((Number(id) * 7) % 40) + month * 9 };
    });

  const spot = (outline: SpotOutline, region: Partial<SpotRecord>): SpotRecord => {
    const { amenityIcons, scenes, publishedDaysAgo = 400, turnBackOnInDays, ...record } = outline;
    const { id, hostId } = record;
    const photo = (scene: Scene, number: number, caption: string) => ({
      id: `${id}${String(number).padStart(2, '0')}`,
      image: picture(scene, Number(id) + number),
      caption,
      providedById: hostId,
      createdAt: daysFromNow(-publishedDaysAgo),
    });
    return {
      ...newSpot({ id, hostId, updatedAt: daysFromNow(-3) }),
      ...USUAL,
      ...region,
      publishedAt: daysFromNow(-publishedDaysAgo),
      turnBackOnAt: turnBackOnInDays ? dateFromNow(turnBackOnInDays) : null,
      essentialAmenities: amenityNames('essentialAmenities', amenityIcons),
      dogsAmenities: amenityNames('dogsAmenities', amenityIcons),
      peopleAmenities: amenityNames('peopleAmenities', amenityIcons),
      venueAmenities: amenityNames('venueAmenities', amenityIcons),
      photos: scenes.map((scene, i) => photo(scene, i + 1, CAPTIONS[scene])),
      accessPhotos: [photo('meadow', 50, 'The gate')],
      dailyViews: dailyViews(id),
      ...record,
    };
  };

  spots.push(
    ...SEATTLE_SPOTS.map((outline) => spot(outline, WASHINGTON)),
    ...AUSTIN_SPOTS.map((outline) => spot(outline, TEXAS)),
    newSpot({ id: '104', hostId: '2', updatedAt: daysFromNow(-1) }),
  );

  const discount = { oneOff: false, onlyFirstTime: false };
  const [meadow] = spots as [SpotRecord];
  meadow.promoDiscount = {
    ...discount,
    id: '810',
    code: 'HILLTOP',
    amount: 5,
    expiredAt: null,
    onlyFirstTime: true,
  };
  meadow.discounts.push(
    { ...discount, id: '811', code: 'MEADOW5', amount: 5, expiredAt: dateFromNow(60) },
    { ...discount, id: '812', code: 'SPRING10', amount: 10, expiredAt: dateFromNow(-30) },
  );
  spots
    .find(({ id }) => id === '103')
    ?.discounts.push({ ...discount, id: '813', code: 'SPLASH4', amount: 4, expiredAt: null });
  people.find(({ id }) => id === GUEST_ID)?.favoriteSpotIds.push('107', '116', '119');
};
