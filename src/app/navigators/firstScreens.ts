import type { CurrentUser } from '@/data/operations/people/currentUser';
import { hadMembership } from '@/data/rules/memberships/membershipPlans';
import type { LoginParams } from '../routes/login';
import type { GuestRoamcardParams } from '../routes/membership';
import type { PlaymatesOnboardingParams, PlaymatesParams } from '../routes/playmates';
import type { DrawerParams } from '../routes/root';

// Which screen a navigator opens with, from the user as known at that moment.

type User<Field extends keyof CurrentUser> = Pick<CurrentUser, Field> | undefined;

export const firstMode = (user: User<'hostMode'>): keyof DrawerParams => {
  if (!user) return 'SignUp';
  return user.hostMode ? 'Host' : 'Guest';
};

/** What the app opens on, as the next start remembers it. */
export const firstScreen = (user: User<'hostMode' | 'reservations'>) => {
  if (!user) return 'landing';
  if (user.hostMode) return 'host';
  return user.reservations?.length ? 'home' : 'search';
};

export const firstLoginScreen = (user: object | undefined): keyof LoginParams =>
  user ? 'SignIn' : 'SignUpTest';

/** Who never had a membership is told first what it is. */
export const firstRoamcardScreen = (
  user: User<'activeRoamcard' | 'hasRoamcardTrial' | 'hasCanceledRoamcard' | 'hasCanceledRoamcardTrial'>,
): keyof GuestRoamcardParams => (hadMembership(user) ? 'RoamcardStart' : 'RoamcardOnboarding');

export const firstPlaymatesScreen = (
  user: User<'dogs' | 'playmatesRules' | 'activeRoamcard'>,
): keyof PlaymatesParams =>
  user?.dogs?.[0]?.photos?.length && user.playmatesRules && user.activeRoamcard
    ? 'PlaymatesMatching'
    : 'PlaymatesStart';

/** The first step that the user's first dog still lacks. */
export const firstPlaymatesOnboardingScreen = (user: User<'dogs'>): keyof PlaymatesOnboardingParams => {
  const dog = user?.dogs?.[0];
  if (!dog) return 'AddDogInfo';
  return dog.photos?.length ? 'PlaymatesRules' : 'AddDogPhotos';
};

/** Whether the guest tabs have one for Playmates. The test group is true for those who must not see it. */
export const hasPlaymatesTab = (
  testGroup: boolean | null | undefined,
  user: User<'tester' | 'reservations' | 'dogs'>,
) =>
  testGroup !== true &&
  Boolean(testGroup === false || user?.tester || user?.reservations?.length || user?.dogs?.length);
