/*
 * Fills the marketplace with sample spots, then hangs discounts on two of them and gives the guest
 * some favourites. The people have to be there beforehand: a guest who isn't found is passed over
 * without an error.
 */
import type { Records } from '../records';
import { GUEST_ID } from '../people/sample';
import { newSpot } from './newSpot';
import type { SpotRecord } from './records';
import { AUSTIN_SPOTS } from './sampleAustin';
import { SEATTLE_SPOTS } from './sampleSeattle';
import { sampleSpot } from './sampleSpot';

const WASHINGTON = { state: 'Washington', timezone: 'America/Los_Angeles' };
const TEXAS = { state: 'Texas', timezone: 'America/Chicago' };

export const sampleSpots = (marketplace: Records) => {
  const { people, spots, daysFromNow } = marketplace;
  spots.push(
    ...SEATTLE_SPOTS.map((outline) => sampleSpot(marketplace, outline, WASHINGTON)),
    ...AUSTIN_SPOTS.map((outline) => sampleSpot(marketplace, outline, TEXAS)),
    newSpot({ id: '104', hostId: '2', updatedAt: daysFromNow(-1) }),
  );

  const discount = { oneOff: false, onlyFirstTime: false };
  // The first spot in the list gets the discounts below, so the list must be empty before the push
  // and the order of the Seattle outlines matters.
  const [meadow] = spots as [SpotRecord];
  meadow.promoDiscount = {
    ...discount,
    id: '810',
    code: 'HILLTOP',
    amount: 5,
    expiredAt: null,
    onlyFirstTime: true,
  };
  // One code still counts for 60 days and the other ended 30 days ago.
  meadow.discounts.push(
    { ...discount, id: '811', code: 'MEADOW5', amount: 5, expiredAt: daysFromNow(60).slice(0, 10) },
    { ...discount, id: '812', code: 'SPRING10', amount: 10, expiredAt: daysFromNow(-30).slice(0, 10) },
  );
  spots
    .find(({ id }) => id === '103')
    ?.discounts.push({ ...discount, id: '813', code: 'SPLASH4', amount: 4, expiredAt: null });
  people.find(({ id }) => id === GUEST_ID)?.favoriteSpotIds.push('107', '116', '119');
};
