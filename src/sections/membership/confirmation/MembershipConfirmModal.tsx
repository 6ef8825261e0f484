/*
 * Congratulates on a started membership or trial and offers two ways on, browsing spots or the
 * homepage. Both buttons pass a function from the route params to pick, and usePick also supplies
 * the props that drive the card. Opening the modal is reported through useOpeningReport.
 */
import { StyleSheet, View } from 'react-native';
import type { ModalParams } from '@/app/routes/modals';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { usePick } from '@/flows/picker-modals/usePick';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Button } from '@/ui/buttons/Button';
import { WideButton } from '@/ui/buttons/WideButton';
import { CenteredCard } from '@/ui/sheet/CenteredCard';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';
import { congratulation } from '../memberTexts';
import { openHome } from '../ways';

/** Congratulates a new member. */
export const MembershipConfirmModal = ({
  route,
  navigation,
}: GuestScreenProps<'MembershipConfirm', ModalParams>) => {
  // The two press handlers are functions carried in the route params, so whoever opens the modal
  // decides where its buttons lead.
  const { checkoutFreeTrial, onBookPress, onHomePress, openSearchScreen } = route.params;
  // Goes back first, so that the modal's own route is left before openHome navigates.
  const leave = () => {
    navigation.goBack();
    if (openSearchScreen) openHome();
  };
  // What is picked is itself the function to run, so the first callback just calls it.
  const { pick, sheet } = usePick((open: () => void) => open(), leave);
  useOpeningReport({ amplitude: 'subscriptionconfirmationview' });

  return (
    <CenteredCard {...sheet}>
      <View style={styles.texts}>
        <Icons.CheckmarkSolidIcon size={32} color={Palette.alertSuccess500} />
        <SemiBoldM2 role="heading" align="center">
          {congratulation(checkoutFreeTrial)}
        </SemiBoldM2>
        {checkoutFreeTrial && (
          <RegularP align="center">As a member, you will now receive discounts on all bookings!</RegularP>
        )}
      </View>
      <View style={styles.buttons}>
        <Button title="Browse spots" onPress={() => pick(onBookPress)} />
        <WideButton title="Go to homepage" onPress={() => pick(onHomePress)} />
      </View>
    </CenteredCard>
  );
};

const styles = StyleSheet.create({
  texts: { alignItems: 'center', gap: 12 },
  buttons: { gap: 8, marginTop: 24 },
});
