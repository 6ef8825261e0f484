/*
 * Builds one marketplace on the given clock, hands that same object to each area's sample function
 * in turn and returns it. The functions share its state, so what an earlier one puts in is there
 * when a later one runs.
 */
import { sampleBookings } from './bookings/sample';
import { sampleChats } from './chat/sample';
import { sampleDogs } from './dogs/sample';
import { samplePayouts } from './earnings/sample';
import { Marketplace } from './marketplace';
import { sampleMemberships } from './memberships/sample';
import { samplePeople } from './people/sample';
import { sampleReviews } from './reviews/sample';
import { sampleSpots } from './spots/sample';

/** A marketplace with the sample data, which lies around the time that its clock shows. */
export const sampleMarketplace = (now?: () => Date) => {
  // Left out, now arrives here as undefined, which leaves the choice of a clock to Marketplace.
  const marketplace = new Marketplace(now);
  samplePeople(marketplace);
  sampleDogs(marketplace);
  sampleMemberships(marketplace);
  sampleSpots(marketplace);
  sampleBookings(marketplace);
  samplePayouts(marketplace);
  sampleReviews(marketplace);
  sampleChats(marketplace);
  return marketplace;
};
