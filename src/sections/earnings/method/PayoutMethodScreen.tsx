/*
 * Draws the payout account and its actions, all of which come from `usePayoutMethod`; the screen
 * keeps no state itself. The card's menu leads either to the Stripe pages or to the confirmation
 * sheet, which is rendered whether open or not and driven by `unlinkSheet`.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { HostPayoutsParams } from '@/app/routes/hostPayouts';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { Palette } from '@/palette';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { Loader } from '@/ui/feedback/Loader';
import { MediumM1 } from '@/ui/text/variants';
import { AccountCard } from './AccountCard';
import { AccountMenu } from './AccountMenu';
import { ConfirmUnlinkModal } from './ConfirmUnlinkModal';
import { StripeSyncBanner } from './StripeSyncBanner';
import { usePayoutMethod } from './usePayoutMethod';

/** The bank account to which the host's earnings go. */
export const PayoutMethodScreen = (props: HostScreenProps<'PayoutMethod', HostPayoutsParams>) => {
  const { user, loading, error, tryAgain, isSynced, closeBanner, manage, askToUnlink, unlinkSheet } =
    usePayoutMethod(props);

  if (loading) return <Loader />;
  // The failure and the card don't exclude each other: with an error and a user both at hand, both
  // are shown. The card depends on `payoutEnabled`, not on a known bank, so an empty list of
  // accounts still gives a card with its menu.
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <StripeSyncBanner show={isSynced} closeBanner={closeBanner} />
      <MediumM1 role="heading">Payout method</MediumM1>
      {error && <LoadFailure text="Your payout account couldn’t be read." onRetryPress={tryAgain} />}
      {user?.payoutEnabled && (
        <AccountCard
          account={user.payoutAccounts?.[0]}
          menu={<AccountMenu onManagePress={manage} onUnlinkPress={askToUnlink} />}
        />
      )}
      <ConfirmUnlinkModal {...unlinkSheet} />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 24, padding: 16 },
});
