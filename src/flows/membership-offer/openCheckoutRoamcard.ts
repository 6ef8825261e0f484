import { CreatedFromMembership, type CreatedFrom } from '@/data/schema/createdFrom';

interface CheckoutNavigation<Spot> {
  navigate(
    route: 'Roamcard' | 'SpotCalendar',
    params: { spot: Spot; createdFrom: CreatedFrom; source?: CreatedFromMembership },
  ): void;
}

/** The offer's screens aren't built yet. Until they are, everyone goes on like a guest who skips it. */
export const OFFER_IS_BUILT: boolean = false;

/** Where booking begins: members choose a time, everyone else sees the membership offer first. */
export const openCheckoutRoamcard = <Spot>(
  navigation: CheckoutNavigation<Spot>,
  user: { activeRoamcard?: boolean | null } | null | undefined,
  spot: Spot,
  createdFrom: CreatedFrom,
) => {
  if (user?.activeRoamcard || !OFFER_IS_BUILT) navigation.navigate('SpotCalendar', { spot, createdFrom });
  else navigation.navigate('Roamcard', { createdFrom, source: CreatedFromMembership.AppCheckout, spot });
};
