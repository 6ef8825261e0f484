/*
 * Shows the result of a support request as a card over the form. The params carry the outcome and
 * a callback; `requestOutcome` turns the two flags into a title and a text, while the icon depends
 * on `isError` alone. The button closes through the sheet, which then leaves the route.
 */
import { StyleSheet, View } from 'react-native';
import type { ModalParams } from '@/app/routes/modals';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { useNamedSheet } from '@/flows/named-modals/useNamedSheet';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { WideButton } from '@/ui/buttons/WideButton';
import { afterDelay } from '@/ui/sheet/afterDelay';
import { CenteredCard } from '@/ui/sheet/CenteredCard';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';
import { requestOutcome } from './requestOutcome';

/** Says whether a request to the support team went out. */
export const CareRequestConfirmModal = ({
  route,
  navigation,
}: GuestScreenProps<'CareRequestConfirm', ModalParams>) => {
  const { isError, isUnanswered, onClose } = route.params;
  const [title, text] = requestOutcome(isError, isUnanswered);
  // The callback belongs to the sheet, so leaving the route is tied to the sheet's closing and not
  // to the button directly.
  const sheet = useNamedSheet(() => {
    // The route is left first, and `onClose` follows 100 ms later, when the navigation back is
    // already under way.
    navigation.goBack();
    // After a failure the form stays filled in for another try.
    if (!isError) afterDelay(100, onClose);
  });

  return (
    <CenteredCard {...sheet}>
      <View style={styles.card}>
        {isError ? (
          <Icons.WarningTriangleIcon size={32} color={Palette.alertError500} />
        ) : (
          <Icons.CheckmarkOutlineIcon size={32} color={Palette.alertSuccess500} />
        )}
        <SemiBoldM2 role="heading" align="center">
          {title}
        </SemiBoldM2>
        <RegularP align="center">{text}</RegularP>
        <WideButton title="Ok, close" onPress={sheet.onClose} />
      </View>
    </CenteredCard>
  );
};

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 16 },
});
