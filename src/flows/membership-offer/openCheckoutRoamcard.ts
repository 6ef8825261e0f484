import { CreatedFromMembership, type CreatedFrom } from '@/data/schema/createdFrom';

interface CheckoutNavigation<Spot> {
  navigate(
    route: 'Roamcard' | 'SpotCalendar',
    params: { spot: Spot; createdFrom: CreatedFrom; source?: CreatedFromMembership },
  ): void;
}

/** Where booking begins: members choose a time, everyone else sees the membership offer first. */
export const openCheckoutRoamcard = <Spot>(
  navigation: CheckoutNavigation<Spot>,
  user: { activeRoamcard?: boolean | null } | null | undefined,
  spot: Spot,
  createdFrom: CreatedFrom,
) => {
  if (user?.activeRoamcard) navigation.navigate('SpotCalendar', { spot, createdFrom });
  else navigation.navigate('Roamcard', { createdFrom, source: CreatedFromMembership.AppCheckout, spot });
};
