/*
 * Shows one saved payment method with its brand mark, its name, its expiry where known and a menu
 * of actions. The method's type decides between the wording for a card and that for Link, and the
 * menu gets the same name that the row shows.
 */
import { StyleSheet, View } from 'react-native';
import type { CurrentUser } from '@/data/operations/people/currentUser';
import { Palette } from '@/palette';
import { Chip } from '@/ui/marks/Chip';
import { MediumP, RegularS1 } from '@/ui/text/variants';
import { CardMark } from './CardMark';
import { getExpireDate } from './cardTexts';
import { MethodMenu } from './MethodMenu';

/**
 * One entry of the user's cards; the list itself may be null, which has to be stripped before
 * indexing.
 */
export type PaymentMethod = NonNullable<CurrentUser['cards']>[number];

/**
 * The callbacks take no argument, so the caller binds them to this method.
 */
interface PaymentMethodRowProps {
  method: PaymentMethod;
  onDefaultPress: () => void;
  onRemovePress: () => void;
}

/** A saved card, or an entry of Stripe's own wallet. */
export const PaymentMethodRow = ({ method, ...actions }: PaymentMethodRowProps) => {
  const { type, brand, last4, expMonth, expYear } = method;
  const isLink = type === 'link';
  // Last digits of 4242 give "**** **** **** 4242"; without them the last group is stars too.
  const name = isLink ? 'Link' : `**** **** **** ${last4 ?? '****'}`;

  return (
    <View style={styles.row}>
      <CardMark name={isLink ? 'link' : brand} />
      <View style={styles.texts}>
        <MediumP>{name}</MediumP>
        {!isLink && expMonth && expYear && (
          <RegularS1 color="mediumGray">Expires {getExpireDate(expMonth, expYear)}</RegularS1>
        )}
        {method.default && <Chip text="Default method" />}
      </View>
      <MethodMenu name={name} isDefault={!!method.default} {...actions} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Palette.fogGray,
  },
  texts: { flex: 1, gap: 4, alignItems: 'flex-start' },
});
