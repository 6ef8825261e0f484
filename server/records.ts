import { EventEmitter, on } from 'node:events';
import type {
  CalendarBlockRecord,
  CreditGrantRecord,
  IntentRecord,
  ReservationRecord,
} from './bookings/records';
import type { ChannelRecord, MessageRecord } from './chat/records';
import type { DogRecord } from './dogs/records';
import type { PayoutRecord } from './earnings/records';
import type { MembershipRecord } from './memberships/records';
import { Mishaps } from './mishaps';
import type { CareRequestRecord, PersonRecord, ProbabilityRecord } from './people/records';
import type { ReviewRecord } from './reviews/records';
import type { SpotRecord } from './spots/records';
import { DAY } from './time';

/**
 * All records of one server or one test; nothing is shared between two of them.
 *
 * A record holds the schema's plain fields under their own names, so that they resolve by themselves, and
 * other records by their ids. What the server counts or sums up is worked out when it is asked for.
 */
export class Records {
  readonly people: PersonRecord[] = [];
  readonly probabilities: ProbabilityRecord[] = [];
  readonly dogs: DogRecord[] = [];
  readonly memberships: MembershipRecord[] = [];
  readonly spots: SpotRecord[] = [];
  readonly reservations: ReservationRecord[] = [];
  readonly blocks: CalendarBlockRecord[] = [];
  readonly intents: IntentRecord[] = [];
  readonly creditGrants: CreditGrantRecord[] = [];
  readonly payouts: PayoutRecord[] = [];
  readonly reviews: ReviewRecord[] = [];
  readonly channels: ChannelRecord[] = [];
  readonly messages: MessageRecord[] = [];
  readonly careRequests: CareRequestRecord[] = [];
  readonly mishaps = new Mishaps();
  /** Uploaded files by their names. */
  readonly files = new Map<string, { contentType: string; bytes: Uint8Array }>();
  /** The last day on which hosts were paid. */
  paidUntil = '';
  /** The tokens of sessions that a sign-out has ended. */
  readonly endedSessions = new Set<string>();
  /** Where clients reach this server, as the latest request had it; addresses of files begin with it. */
  address = 'http://localhost:4000';
  /** Where links to the marketplace lead: to the app in a browser, as soon as one has asked for something. */
  site = 'https://www.fennock.example';

  private readonly events = new EventEmitter().setMaxListeners(0);
  private lastId = 1000;

  /** `now` is the server's clock. */
  constructor(readonly now: () => Date = () => new Date()) {}

  /** The instant so many days from now, as ISO 8601 text. */
  readonly daysFromNow = (days: number) => new Date(this.now().getTime() + days * DAY).toISOString();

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
