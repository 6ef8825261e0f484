import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ModalParams } from '@/app/routes/modals';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Button } from '@/ui/buttons/Button';
import { WideButton } from '@/ui/buttons/WideButton';
import { CenteredCard } from '@/ui/sheet/CenteredCard';
import { useAfterHide } from '@/ui/sheet/useAfterHide';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';
import { congratulation } from '../memberTexts';
import { openHome } from '../ways';

/** Congratulates a new member. */
export const MembershipConfirmModal = ({
  route,
  navigation,
}: GuestScreenProps<'MembershipConfirm', ModalParams>) => {
  const { checkoutFreeTrial, onBookPress, onHomePress, openSearchScreen } = route.params;
  const [present, setPresent] = useState(true);
  const { afterHide, onModalHide } = useAfterHide();
  useOpeningReport({ amplitude: 'subscriptionconfirmationview' });

  const close = () => setPresent(false);
  const closeFor = (action: () => void) => () => {
    afterHide(action);
    close();
  };
  const leave = () => {
    navigation.goBack();
    if (openSearchScreen) openHome();
    onModalHide();
  };

  return (
    <CenteredCard present={present} onClose={close} onModalHide={leave}>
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
        <Button title="Browse spots" onPress={closeFor(onBookPress)} />
        <WideButton title="Go to homepage" onPress={closeFor(onHomePress)} />
      </View>
    </CenteredCard>
  );
};

const styles = StyleSheet.create({
  texts: { alignItems: 'center', gap: 12 },
  buttons: { gap: 8, marginTop: 24 },
});
