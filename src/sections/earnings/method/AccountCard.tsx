/*
 * Draws the linked bank account beside a menu that the parent supplies. Without an account just
 * the bank's name and details are left out; the icon, the Stripe logo and the menu stay, so the
 * host can still manage or unlink.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { usePayoutAccount } from '@/data/operations/earnings/hostEarnings';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { RegularS1, SemiBoldP } from '@/ui/text/variants';
import { StripeLogo } from '../StripeLogo';

type PayoutUser = NonNullable<ReturnType<typeof usePayoutAccount>['user']>;

interface AccountCardProps {
  /** The server may not know the bank yet, although payouts are enabled. */
  account?: NonNullable<PayoutUser['payoutAccounts']>[number];
  /**
   * Handed in as an element, so the card knows nothing of the actions behind it.
   */
  menu: ReactNode;
}

/**
 * Missing details are dropped before the join, so no stray comma is left: 'usd' and '4242' give
 * "USD, ****4242", and without a currency it is "****4242".
 */
export const AccountCard = ({ account, menu }: AccountCardProps) => (
  <Row items="flex-start" self="stretch" style={styles.card}>
    <Icons.BankIcon size={24} color={Palette.deepGray} />
    <View style={styles.texts}>
      {account && (
        <>
          <SemiBoldP>{account.bankName}</SemiBoldP>
          <RegularS1>
            {[account.currency?.toUpperCase(), account.last4 && `****${account.last4}`]
              .filter(Boolean)
              .join(', ')}
          </RegularS1>
        </>
      )}
      <StripeLogo />
    </View>
    {menu}
  </Row>
);

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16, borderWidth: 1, borderColor: Palette.fogGray, borderRadius: 12 },
  texts: { flex: 1, gap: 4 },
});
