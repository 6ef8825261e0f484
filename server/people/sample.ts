/*
 * Fills a marketplace with its sample people. Those written out in a table come first, then one
 * for each neighbour name from the dogs' data. Both go through the same inner function, which
 * derives defaults from the number and lets the outline override them. The numbers also decide who
 * is a host, so the table, the host range and the exported ids have to agree.
 */
import { FIRST_NEIGHBOUR, NEIGHBOURS } from '../dogs/neighbours';
import type { Records } from '../records';
import { newPerson } from './newPerson';
import { portrait } from './portrait';
import type { CardRecord, PersonRecord } from './records';

/**
 * These two have to match keys of `PEOPLE`, because each key becomes a person's id as text.
 */
export const GUEST_ID = '1';
export const HOST_ID = '2';

/**
 * The home of everybody whose outline doesn't say otherwise. Person 10 gives only a latitude and
 * so keeps this city and longitude, while 14 replaces all four fields by spreading the other
 * constant.
 */
const SEATTLE = { city: 'Seattle', state: 'WA', latitude: 47.61, longitude: -122.33 };
const AUSTIN = { city: 'Austin', state: 'TX', latitude: 30.27, longitude: -97.74 };

type Outline = Pick<PersonRecord, 'firstname' | 'lastname'> & Partial<PersonRecord>;

/** By their ids; 2 to 9 are the hosts. */
const PEOPLE: Record<number, Outline> = {
  1: {
    email: 'guest@fennock.example',
    firstname: 'Gina',
    lastname: 'Park',
    about: 'Two rescues, one tired human. We like open fields and muddy paws.',
  },
  2: {
    email: 'host@fennock.example',
    firstname: 'Henry',
    lastname: 'Stone',
    aboutHost: 'I grew up on this hill and fenced it for our shepherds. There is room for yours too.',
    hostMentor: true,
    hostMentorsMessageText: 'Welcome! Ask me anything about your first visits.',
    menteeIds: ['7', '8'],
  },
  3: { firstname: 'Maya', lastname: 'Ortiz', aboutHost: 'A city yard, kept for small zoomies.' },
  4: { firstname: 'Walter', lastname: 'Finch', aboutHost: 'Retired, with a beach and a biscuit jar.' },
  5: { firstname: 'Priya', lastname: 'Nair', aboutHost: 'Vines, apples and a very patient beagle.' },
  6: { firstname: 'Tomas', lastname: 'Reyes', aboutHost: 'Sheep farmer. The dogs visit, the sheep stay.' },
  // She has everything still to do that a host is asked for.
  7: {
    firstname: 'June',
    lastname: 'Calloway',
    aboutHost: 'New to hosting, not new to dogs.',
    phoneNumber: null,
    phoneNumberVerified: false,
    emailVerified: false,
    stripeVerified: false,
    payoutEnabled: false,
    payoutAccountId: null,
  },
  8: { firstname: 'Owen', lastname: 'Marsh', aboutHost: 'Agility trainer on weekdays, host on weekends.' },
  9: { firstname: 'Ruth', lastname: 'Adeyemi', aboutHost: 'Water lover. Towels are in the shed.' },
  10: {
    firstname: 'Oscar',
    lastname: 'Lind',
    about: 'Walks a Newfoundland, or the other way round.',
    latitude: 47.66,
  },
  11: {
    firstname: 'Lena',
    lastname: 'Novak',
    about: 'My heeler needs a job. Fetch is a job.',
    latitude: 47.58,
  },
  12: {
    firstname: 'Marcus',
    lastname: 'Bell',
    about: 'Shy greyhound, so quiet places please.',
    latitude: 47.64,
  },
  13: {
    firstname: 'Aiko',
    lastname: 'Tanaka',
    about: 'Shiba owner, therefore screamer owner.',
    latitude: 47.69,
  },
  14: { firstname: 'Devon', lastname: 'Price', about: 'Three corgis and a small car.', ...AUSTIN },
  15: { firstname: 'Clara', lastname: 'Hughes', about: 'Foster home for seniors.', ...AUSTIN },
  16: { firstname: 'Noah', lastname: 'Fischer', about: 'Training for canicross.', ...AUSTIN },
  17: { firstname: 'Iris', lastname: 'Moreau', about: 'A poodle who swims.', latitude: 47.56 },
};

const visaOf = ({ firstname, lastname }: Outline): CardRecord => ({
  id: 'pm_sample_visa',
  brand: 'visa',
  last4: '4242',
  expMonth: 8,
  expYear: 2031,
  name: `${firstname} ${lastname}`,
  type: 'card',
  default: true,
});

/**
 * Both ends count. Hosts get payout details and no card, all others get a card and no payout
 * account, so a new host in the table needs a number in this range.
 */
const isHost = (number: number) => number >= 2 && number <= 9;

/**
 * To be called once for a marketplace, since it appends: a second call would repeat the ids.
 */
export const samplePeople = ({ people, probabilities, daysFromNow }: Records) => {
  const person = (number: number, outline: Outline) => {
    const host = isHost(number);
    // The outline is spread last so that it wins, even with null or false; this is how person 7
    // loses the phone number and the payout account. The creation day lies 900 to 21 days back:
    // number 1 gives 37 - 900 = -863. Padding to two digits keeps uuids and phone numbers equally
    // long up to number 99.
    return newPerson({
      ...SEATTLE,
      id: String(number),
      uuid: `5b0f6c9e-6f0e-4a55-9d0f-0d1f5f2f7a${String(number).padStart(2, '0')}`,
      email: `${outline.firstname}.${outline.lastname}@fennock.example`.toLowerCase(),
      password: 'walkies',
      createdAt: daysFromNow(((number * 37) % 880) - 900),
      avatar: portrait(number),
      emailVerified: true,
      phoneNumber: `120655501${String(number).padStart(2, '0')}`,
      phoneNumberVerified: true,
      vaccinated: true,
      tosAgree: true,
      rulesAccepted: true,
      firstHear: 'Friend / word of mouth',
      hostMode: host,
      hostRulesAccepted: host,
      stripeVerified: host,
      payoutEnabled: host,
      payoutAccountId: host ? `acct_sample_${number}` : null,
      cards: host ? [] : [visaOf(outline)],
      // Its lists change, each marketplace's for itself.
      ...structuredClone(outline),
    });
  };

  people.push(...Object.entries(PEOPLE).map(([number, outline]) => person(Number(number), outline)));
  people.push(
    ...NEIGHBOURS.map(([name], index) => {
      // Only the first two words of a name are used; a single word leaves the last name empty.
      const [firstname = '', lastname = ''] = name.split(' ');
      // Spreads the neighbours over a grid of 0.2 degrees each way, repeating after 35. Index 8
      // gives 47.5 + 1/30 and -122.4 + 3/20 = -122.25.
      const position = { latitude: 47.5 + (index % 7) / 30, longitude: -122.4 + (index % 5) / 20 };
      return person(FIRST_NEIGHBOUR + index, { firstname, lastname, ...position });
    }),
  );
  // No sample test depends on luck: a group is certain or not drawn at all.
  probabilities.push({ test: 'appPlaymatesMobile', probability: 100 });
};
