/*
 * Tells the host that the Stripe account is linked. It keeps no state: `usePayoutMethod` decides
 * when it shows, and the button merely asks for it to be closed.
 */
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Row } from '@/ui/layout/Row';
import { RegularS1, SemiBoldP } from '@/ui/text/variants';

interface StripeSyncBannerProps {
  /**
   * True after a return from Stripe, or when the route asked for the banner, provided that the
   * account was read without an error and has payouts enabled.
   */
  show: boolean;
  closeBanner: () => void;
}

/**
 * Gives `false` when hidden, which React renders as nothing, so no empty gap is left above the
 * heading.
 */
export const StripeSyncBanner = ({ show, closeBanner }: StripeSyncBannerProps) =>
  show && (
    <Row items="flex-start" self="stretch" style={styles.banner}>
      <Icons.CheckmarkOutlineIcon size={24} color={Palette.primaryGreen500} />
      <View role="status" style={styles.texts}>
        <SemiBoldP color="primaryGreen600">Stripe account synced</SemiBoldP>
        <RegularS1>
          Your bank account information is now securely stored. We will use Stripe to send you payments from
          now on.
        </RegularS1>
        <SecondaryButton title="Ok, close" onPress={closeBanner} style={styles.button} />
      </View>
    </Row>
  );

const styles = StyleSheet.create({
  banner: { gap: 12, padding: 16, borderRadius: 12, backgroundColor: Palette.honeyDew },
  texts: { flex: 1, gap: 4 },
  button: { alignSelf: 'flex-start', marginTop: 12, backgroundColor: Palette.white },
});
