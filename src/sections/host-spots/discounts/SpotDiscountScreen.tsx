/*
 * Lists a spot's discount codes under two tabs and opens the form that creates or edits one.
 * EditedSpot supplies the spot, whose codes are split by isExpired on each render, so the list
 * keeps no copy of them. The form gets two callbacks along with the spot, and through them it
 * chooses the tab that the host finds on coming back.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { HostScreenProps } from '@/app/routes/screenProps';
import type { SpotEditParams } from '@/app/routes/spotEdit';
import type { HostSpot } from '@/data/operations/spots/hostSpots';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Button } from '@/ui/buttons/Button';
import { shadowStyle } from '@/ui/styles/shadows';
import { PageTitle } from '@/ui/text/PageTitle';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';
import { Tabs } from '@/ui/touchables/Tab';
import { EditedSpot } from '../EditedSpot';
import { DiscountItem } from './DiscountItem';
import { isExpired } from './discountRules';

type ScreenProps = HostScreenProps<'SpotDiscount', SpotEditParams>;
/**
 * Taken from the route's params, so the list and the form agree on what a discount is.
 */
type Discount = SpotEditParams['CreateDiscount']['discount'];

/**
 * Constant, so that the names also serve as the type of the current tab.
 */
const TABS = ['Active', 'Expired'] as const;

/** The codes with which guests pay less at a spot. */
export const SpotDiscountScreen = ({ route, navigation }: ScreenProps) => (
  <EditedSpot id={route.params.spot.id}>
    {(spot) => <Discounts spot={spot} navigation={navigation} />}
  </EditedSpot>
);

const Discounts = ({ spot, navigation }: { spot: HostSpot; navigation: ScreenProps['navigation'] }) => {
  const [tab, setTab] = useState<(typeof TABS)[number]>('Active');
  const { bottom } = useSafeAreaInsets();
  // A spot without a list is treated like one with no codes.
  const discounts = spot.discounts ?? [];
  // Both sides are booleans: "Expired" keeps the codes for which isExpired is true and "Active"
  // those for which it is false, so a code appears under exactly one tab.
  const shown = discounts.filter((discount) => isExpired(discount) === (tab === 'Expired'));

  // Called without a discount, it opens the form for a new code.
  const openCreateDiscountModal = (discount?: Discount) =>
    navigation.navigate('CreateDiscount', {
      spot,
      discount,
      // Runs after a save, be it of a new or an edited code, and again shows the tab where a
      // running code stands.
      onUpdated: () => setTab('Active'),
      // Runs after a code was ended, which would otherwise vanish from the tab in view. The form
      // reads this param by the same spelling.
      onExipred: () => setTab('Expired'),
    });

  // The round button ends 24 + 56 = 80 above the safe area, so the bottom padding of 96 lets the
  // last row scroll clear of it with 16 to spare. Tabs and round button appear once the spot has a
  // code; before that, the button in the empty list is the way to make one.
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: 96 + bottom }]}>
        <PageTitle>Discount codes</PageTitle>
        <RegularP>Create custom discount codes to be used at your spot.</RegularP>
        {discounts.length > 0 && <Tabs names={TABS} current={tab} onPress={setTab} />}
        {shown.map((discount) => (
          <DiscountItem
            key={discount.id}
            title={discount.code ?? ''}
            amount={discount.amount ?? 0}
            isExpired={tab === 'Expired'}
            openEdit={() => openCreateDiscountModal(discount)}
          />
        ))}
        {!shown.length && (
          <View style={styles.empty}>
            <Icons.TagDollarIcon size={48} />
            {tab === 'Expired' ? (
              <RegularP align="center">{'There are currently no expired \n discount codes'}</RegularP>
            ) : (
              <>
                <SemiBoldM2>No discount codes yet</SemiBoldM2>
                <Button title="Create discount code" onPress={() => openCreateDiscountModal()} />
              </>
            )}
          </View>
        )}
      </ScrollView>
      {tab === 'Active' && discounts.length > 0 && (
        <TouchableOpacity
          accessibilityRole="button"
          aria-label="Create discount code"
          onPress={() => openCreateDiscountModal()}
          style={[styles.add, { bottom: 24 + bottom }]}
        >
          <Icons.AddIcon size={24} color={Palette.white} />
        </TouchableOpacity>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 16, padding: 16 },
  empty: { alignItems: 'center', gap: 16, marginTop: 48 },
  add: {
    position: 'absolute',
    right: 24,
    alignItems: 'center',
    justifyContent: 'center',
    width: 56,
    height: 56,
    borderRadius: 28,
    backgroundColor: Palette.primaryGreen500,
    ...shadowStyle,
  },
});
