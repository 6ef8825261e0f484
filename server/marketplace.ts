import { sampleBookings } from './bookings/sample';
import { sampleChats } from './chat/sample';
import { sampleDogs } from './dogs/sample';
import { samplePayouts } from './earnings/sample';
import { sampleMemberships } from './memberships/sample';
import { samplePeople } from './people/sample';
import { Records } from './records';
import { sampleReviews } from './reviews/sample';
import { sampleSpots } from './spots/sample';

/** The records of a marketplace with the sample data, which lies around the time that its clock shows. */
export class Marketplace extends Records {
  constructor(now?: () => Date) {
    super(now);
    samplePeople(this);
    sampleDogs(this);
    sampleMemberships(this);
    sampleSpots(this);
    sampleBookings(this);
    samplePayouts(this);
    sampleReviews(this);
    sampleChats(this);
  }
}
