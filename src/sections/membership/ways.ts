import { CommonActions } from '@react-navigation/native';
import type { GuestMembershipParams, GuestRoamcardParams } from '@/app/routes/membership';
import type { ModalParams } from '@/app/routes/modals';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { currentGuest } from '@/data/operations/people/currentGuest';
import { CreatedFrom, CreatedFromMembership } from '@/data/schema/createdFrom';
import { openInMode } from '@/flows/navigation/modes';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { replaceCurrentScreenTo, unmountStack } from '@/flows/navigation/stacks';
import type { Navigation } from '@/flows/navigation/types';
import { afterDelay } from '@/ui/sheet/afterDelay';

// Where the membership pages lead to, apart from one another.

export type SignUpStart = NonNullable<GuestRoamcardParams['RoamcardStart']>;
export type SignUpNavigation = Pick<
  GuestScreenProps<'RoamcardStart', GuestRoamcardParams>['navigation'],
  'getParent' | 'getState' | 'goBack' | 'isFocused' | 'navigate'
>;

const openTab = (tab: string, screen: string) =>
  openInMode('Guest', { screen: 'GuestTabs', params: { screen: tab, params: { screen } } });

export const openHome = () => openTab('Explore', 'Home');

/** Spots to book: the search for guests who know it, else the first screen. */
export const openExplore = () =>
  openTab('Explore', currentGuest()?.reservations?.length ? 'ExploreSpots' : 'Home');

export const openPlaymates = () => openTab('Playmates', 'PlaymatesMatching');

/** The overview in the place of the membership's other pages, and of an older overview beneath them. */
export const openOverview = (
  navigation: Navigation,
  params?: GuestMembershipParams['MembershipAllSubscriptions'],
) => {
  const stack = navigation.getParent();
  if (!stack) return;
  const isOpen = stack.getState().routes.at(-2)?.name === 'SpotMembership';
  const overview = { screen: 'MembershipAllSubscriptions', params };
  replaceCurrentScreenTo(stack, { name: 'SpotMembership', params: overview }, isOpen ? 2 : 1);
};

/** Once the next screen shows. */
export const closeSignUp = (navigation: SignUpNavigation) => unmountStack(navigation, 'Roamcard');

/** Goes on with the booking that the sign-up came before. */
export const openCheckout = (navigation: SignUpNavigation, { createdFrom, spot }: SignUpStart) => {
  closeSignUp(navigation);
  if (createdFrom === CreatedFrom.HomelpApp || !spot) navigation.goBack();
  else navigation.navigate('SpotCalendar', { spot, createdFrom });
};

const BOOKING: readonly unknown[] = [CreatedFromMembership.AppCheckout, CreatedFromMembership.AppCalendar];

export const isForBooking = ({ source, spot }: SignUpStart) => Boolean(spot) && BOOKING.includes(source);

export const congratulate = ({ createdFrom }: SignUpStart, checkoutFreeTrial: boolean) => {
  const params: ModalParams['MembershipConfirm'] = {
    checkoutFreeTrial,
    onBookPress: openExplore,
    onHomePress: openExplore,
    openSearchScreen: createdFrom === CreatedFrom.HomelpApp,
  };
  // The page that leads here has to show first.
  afterDelay(300, () => {
    navigationRef.dispatch(CommonActions.navigate('Modals', { screen: 'MembershipConfirm', params }));
  });
};
