/*
 * Checks in one table which screen or tab the navigators open with, row by row: a title, a result
 * and the value expected of it. The results are computed while the table is being built, before
 * Jest runs a row, so a function that throws stops the whole file instead of failing one case. The
 * fixtures carry little more than the fields these choices read, and rows vary them by spreading.
 */
import {
  firstLoginScreen,
  firstMode,
  firstPlaymatesOnboardingScreen,
  firstPlaymatesScreen,
  firstRoamcardScreen,
  hasPlaymatesTab,
} from './firstScreens';

/**
 * `dog()` has an empty photo list, which is how rows say that a photo is lacking; `dog(2)` gets
 * photos with the ids '0' and '1'.
 */
const dog = (photos = 0) => ({
  id: '1',
  name: 'Rex',
  breeds: [],
  reactiveComment: null,
  energyLevel: null,
  photos: Array.from({ length: photos }, (_, id) => ({ id: String(id), image: '' })),
});

const noMembership = {
  activeRoamcard: false,
  hasRoamcardTrial: false,
  hasCanceledRoamcard: false,
  hasCanceledRoamcardTrial: null,
};
/**
 * Meets the three conditions of `firstPlaymatesScreen`, so a row that takes one away shows that
 * its lack is enough for PlaymatesStart. With `[dog(), dog(1)]` the photo belongs to the second
 * dog and does not count.
 */
const player = { dogs: [dog(1)], playmatesRules: true, activeRoamcard: true };
const newcomer = { tester: false, reservations: [], dogs: [] };

test.each([
  ['signed out', firstMode(undefined), 'SignUp'],
  ['guest', firstMode({ hostMode: false }), 'Guest'],
  ['host', firstMode({ hostMode: true }), 'Host'],
  ['sign-in, signed out', firstLoginScreen(undefined), 'SignUpTest'],
  ['sign-in, signed in', firstLoginScreen({}), 'SignIn'],
  ['membership, signed out', firstRoamcardScreen(undefined), 'RoamcardOnboarding'],
  ['membership, never had one', firstRoamcardScreen(noMembership), 'RoamcardOnboarding'],
  [
    'membership, trial cancelled',
    firstRoamcardScreen({ ...noMembership, hasCanceledRoamcardTrial: true }),
    'RoamcardStart',
  ],
  ['playmates, signed out', firstPlaymatesScreen(undefined), 'PlaymatesStart'],
  ['playmates, all there', firstPlaymatesScreen(player), 'PlaymatesMatching'],
  ['playmates, no photo', firstPlaymatesScreen({ ...player, dogs: [dog(), dog(1)] }), 'PlaymatesStart'],
  ['playmates, no rules', firstPlaymatesScreen({ ...player, playmatesRules: null }), 'PlaymatesStart'],
  ['playmates, no member', firstPlaymatesScreen({ ...player, activeRoamcard: false }), 'PlaymatesStart'],
  ['onboarding, signed out', firstPlaymatesOnboardingScreen(undefined), 'AddDogInfo'],
  ['onboarding, no dogs', firstPlaymatesOnboardingScreen({ dogs: [] }), 'AddDogInfo'],
  ['onboarding, no photo', firstPlaymatesOnboardingScreen({ dogs: [dog()] }), 'AddDogPhotos'],
  ['onboarding, photo', firstPlaymatesOnboardingScreen({ dogs: [dog(1)] }), 'PlaymatesRules'],
  ['tab, signed out, no group', hasPlaymatesTab(undefined, undefined), false],
  ['tab, signed out, group 0', hasPlaymatesTab(false, undefined), true],
  ['tab, newcomer, no group', hasPlaymatesTab(null, newcomer), false],
  ['tab, tester', hasPlaymatesTab(null, { ...newcomer, tester: true }), true],
  ['tab, has booked', hasPlaymatesTab(null, { ...newcomer, reservations: [{ id: '1' }] }), true],
  ['tab, has a dog', hasPlaymatesTab(null, { ...newcomer, dogs: [dog()] }), true],
  ['tab, group 1 beats all', hasPlaymatesTab(true, { tester: true, reservations: [], dogs: [dog()] }), false],
])('%s', (_, result, expected) => expect(result).toBe(expected));
