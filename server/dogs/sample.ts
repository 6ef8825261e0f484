/*
 * Fills the records with dogs: a handwritten list first, then one dog for each neighbour, varied
 * by its index. Both are outlines that hold only what differs, and sampleDogs turns them into full
 * records through newDog, with dates counted from the marketplace's clock and two drawn pictures
 * each. Ids follow the position in the joined list, and the swipes refer to dogs by these ids, so
 * the order matters.
 */
import type { Records } from '../records';
import { GUEST_ID, HOST_ID } from '../people/sample';
import { type Coat, dogPicture } from './dogPicture';
import { FIRST_NEIGHBOUR, NEIGHBOURS } from './neighbours';
import { newDog } from './newDog';
import type { DogRecord } from './records';

const TAN: Coat = { fur: '#b5793f', light: '#f3dfc1', ears: 'down' };
const GREY: Coat = { fur: '#6d6a6e', light: '#e9e4df', ears: 'up' };
const BLACK: Coat = { fur: '#2f2b2b', light: '#8a6a4c', ears: 'down' };
const RED: Coat = { fur: '#d98e4a', light: '#fff4e2', ears: 'up' };
const CREAM: Coat = { fur: '#efe6d8', light: '#fffaf2', ears: 'down' };

/**
 * Coat and years serve only to make the pictures and the birthday; the rest goes into the record
 * as it is.
 */
type Outline = Pick<DogRecord, 'ownerId' | 'name' | 'breeds' | 'weight' | 'energyLevel'> &
  Partial<DogRecord> & { coat: Coat; years: number };

/** In the order of their ids. Who likes dog 1 already turns a like of Gina's into a match. */
const DOGS: Outline[] = [
  {
    ownerId: GUEST_ID,
    name: 'Biscuit',
    breeds: ['Beagle', 'mix'],
    weight: 31,
    energyLevel: 'high',
    coat: TAN,
    years: 4,
    gender: 'male',
    about: 'I follow my nose, and the nose follows sausages.',
    favoriteActivities: ['chase', 'explore'],
    socializationLevel: 'advanced',
    trainingLevel: 'beginner',
  },
  {
    ownerId: GUEST_ID,
    name: 'Mochi',
    breeds: ['Samoyed'],
    weight: 48.5,
    energyLevel: 'medium',
    coat: CREAM,
    years: 2,
    gender: 'female',
    reactiveComment: 'Barks at bicycles until they are gone.',
    favoriteActivities: ['run', 'wrestle'],
  },
  {
    ownerId: HOST_ID,
    name: 'Juno',
    breeds: ['German Shepherd Dog'],
    weight: 71,
    energyLevel: 'high',
    coat: GREY,
    years: 6,
  },
  { ownerId: '5', name: 'Clover', breeds: ['Beagle'], weight: 26, energyLevel: 'low', coat: TAN, years: 11 },
  {
    ownerId: '8',
    name: 'Dash',
    breeds: ['Border Collie'],
    weight: 38,
    energyLevel: 'high',
    coat: BLACK,
    years: 3,
  },
  {
    ownerId: '10',
    name: 'Moose',
    breeds: ['Newfoundland'],
    weight: 138,
    energyLevel: 'low',
    coat: BLACK,
    years: 5,
    about: 'Big dog, small steps.',
    swipes: { '1': true, '2': true },
  },
  {
    ownerId: '11',
    name: 'Pepper',
    breeds: ['Australian Cattle Dog'],
    weight: 42,
    energyLevel: 'high',
    coat: GREY,
    years: 3,
    about: 'Throw it. Throw it again.',
    favoriteActivities: ['fetch'],
    swipes: { '1': true },
  },
  {
    ownerId: '12',
    name: 'Willow',
    breeds: ['Greyhound'],
    weight: 63,
    energyLevel: 'medium',
    coat: GREY,
    years: 7,
    reactiveComment: 'Needs a minute with new friends.',
    swipes: { '1': false },
  },
  {
    ownerId: '13',
    name: 'Kenji',
    breeds: ['Shiba Inu'],
    weight: 22,
    energyLevel: 'medium',
    coat: RED,
    years: 4,
  },
  {
    ownerId: '14',
    name: 'Waffle',
    breeds: ['Pembroke Welsh Corgi'],
    weight: 27,
    energyLevel: 'high',
    coat: RED,
    years: 2,
  },
  {
    ownerId: '14',
    name: 'Pancake',
    breeds: ['Pembroke Welsh Corgi'],
    weight: 25,
    energyLevel: 'high',
    coat: RED,
    years: 2,
  },
  {
    ownerId: '15',
    name: 'Grandpa Joe',
    breeds: ['mix'],
    weight: 40,
    energyLevel: 'low',
    coat: CREAM,
    years: 14,
    hideFromPlaymates: true,
  },
  {
    ownerId: '16',
    name: 'Storm',
    breeds: ['Siberian Husky'],
    weight: 52,
    energyLevel: 'high',
    coat: GREY,
    years: 3,
  },
  {
    ownerId: '17',
    name: 'Coco',
    breeds: ['Standard Poodle'],
    weight: 49,
    energyLevel: 'medium',
    coat: BLACK,
    years: 5,
  },
];

/**
 * Five coats against three levels: the pair repeats only after 15 neighbours.
 */
const COATS = [TAN, GREY, BLACK, RED, CREAM];
const LEVELS = ['high', 'medium', 'low'];

/**
 * The owner's id comes from the index, so this list has to stay in step with the ids of the
 * neighbours. The neighbour at index 7, for example, gets the level medium, the black coat and 8
 * years. Those at 0, 6, 12 and so on like dog 1, so a like from it matches at once. The remainders
 * stay within the lists, so the fallbacks serve only the type checker.
 */
const neighboursDogs = NEIGHBOURS.map(([, name, breed, weight], index): Outline => ({
  ownerId: String(FIRST_NEIGHBOUR + index),
  name,
  breeds: [breed],
  weight,
  energyLevel: LEVELS[index % LEVELS.length] ?? null,
  coat: COATS[index % COATS.length] ?? TAN,
  years: 1 + (index % 11),
  // Some like dog 1 already.
  swipes: index % 6 ? {} : { '1': true },
}));

export const sampleDogs = ({ dogs, daysFromNow }: Records) => {
  // Coat and years are taken out here so that they don't end up in the record. The handwritten
  // dogs take the ids 1 to 14 and the neighbours' start at 15; a dog added in between would shift
  // the ids after it.
  [...DOGS, ...neighboursDogs].forEach(({ coat, years, ...outline }, index) => {
    const number = index + 1;
    // The outline is spread last, so what it states wins over these defaults. The 40 extra days
    // make up for leap days and put the last birthday a few weeks back: 4 years give 1500 days,
    // which is past 1461 and well short of 5 years. Dog 1 gets the photo ids 100 and 101, on
    // neighbouring backdrops. Its bordatella date is 30 - 45 = 15 days ago, and dog 2's is 15 days
    // ahead.
    dogs.push(
      newDog({
        id: String(number),
        birthAt: daysFromNow(-365 * years - 40).slice(0, 10),
        neutered: true,
        currentlyFleaPreventative: true,
        rabiesNextDueAt: daysFromNow(60 * number).slice(0, 10),
        dhppNextDueAt: daysFromNow(45 * number).slice(0, 10),
        // The first dog's is overdue.
        bordatellaNextDueAt: daysFromNow(30 * number - 45).slice(0, 10),
        photos: [0, 1].map((photo) => ({
          id: `${number}0${photo}`,
          image: dogPicture(coat, number + photo),
          createdAt: daysFromNow(-100),
        })),
        ...outline,
      }),
    );
  });
};
