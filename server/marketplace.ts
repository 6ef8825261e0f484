import { EventEmitter, on } from 'node:events';
import type { CalendarBlockRecord, ReservationRecord } from './bookings/records';
import { sampleBookings } from './bookings/sample';
import type { ChannelRecord, MessageRecord } from './chat/records';
import { sampleChats } from './chat/sample';
import type { DogRecord } from './dogs/records';
import { sampleDogs } from './dogs/sample';
import type { MembershipRecord } from './memberships/records';
import { sampleMemberships } from './memberships/sample';
import type { PersonRecord } from './people/records';
import { samplePeople } from './people/sample';
import type { ReviewRecord } from './reviews/records';
import { sampleReviews } from './reviews/sample';
import type { SpotRecord } from './spots/records';
import { sampleSpots } from './spots/sample';

/**
 * All records of one server or one test; nothing is shared between two of them.
 *
 * A record holds the schema's plain fields under their own names, so that they resolve by themselves, and
 * other records by their ids. What the server counts or sums up is worked out when it is asked for.
 */
export class Marketplace {
  readonly people: PersonRecord[] = [];
  readonly dogs: DogRecord[] = [];
  readonly memberships: MembershipRecord[] = [];
  readonly spots: SpotRecord[] = [];
  readonly reservations: ReservationRecord[] = [];
  readonly blocks: CalendarBlockRecord[] = [];
  readonly reviews: ReviewRecord[] = [];
  readonly channels: ChannelRecord[] = [];
  readonly messages: MessageRecord[] = [];

  private readonly events = new EventEmitter().setMaxListeners(0);
  private lastId = 1000;

  /** The sample data lies around `now`, the server's clock. */
  constructor(readonly now: () => Date = () => new Date()) {
    samplePeople(this);
    sampleDogs(this);
    sampleMemberships(this);
    sampleSpots(this);
    sampleBookings(this);
    sampleReviews(this);
    sampleChats(this);
  }

  /** The id of a new record. Sample records have fixed ids below 1000. */
  newId() {
    this.lastId += 1;
    return String(this.lastId);
  }

  /** Tells everyone who follows that topic. */
  publish(topic: string, event?: unknown) {
    this.events.emit(topic, event);
  }

  /** What is published under a topic from now on, until the subscriber stops. */
  follow<Event>(topic: string): AsyncIterableIterator<Event> {
    const events = on(this.events, topic);
    return {
      next: async () => {
        const { value, done } = await events.next();
        return done ? { value: undefined, done } : { value: value[0] as Event };
      },
      return: async () => {
        await events.return?.();
        return { value: undefined, done: true };
      },
      [Symbol.asyncIterator]() {
        return this;
      },
    };
  }
}

/** The record of that id, or the failure that the client shows. */
export const find = <Row extends { id: string }>(rows: readonly Row[], id: string, what = 'Record'): Row => {
  const row = rows.find((candidate) => candidate.id === String(id));
  if (!row) throw new RefusedError(`${what} not found`);
  return row;
};

/** A request that the server refuses; the message is shown to the user. */
export class RefusedError extends Error {}
