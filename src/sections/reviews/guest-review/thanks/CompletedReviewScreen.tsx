/*
 * Shows a plain page of thanks whose one button leads to the Explore tab; it reads nothing from
 * the route.
 */
import { StyleSheet, View } from 'react-native';
import type { GuestReviewParams } from '@/app/routes/guestReview';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { WideButton } from '@/ui/buttons/WideButton';
import { RegularP, SemiBoldM1 } from '@/ui/text/variants';

/**
 * Close names its destination instead of going back, since this page has taken the wizard's place
 * and there is no wizard to return to.
 */
export const CompletedReviewScreen = ({
  navigation,
}: GuestScreenProps<'CompletedReview', GuestReviewParams>) => (
  <View style={styles.page}>
    <Icons.StarCheckIcon size={48} color={Palette.alertSuccess500} />
    <SemiBoldM1 align="center">Thank you for your review!</SemiBoldM1>
    <RegularP align="center">We really appreciate your contributions to the Fennock community.</RegularP>
    <WideButton title="Close" onPress={() => navigation.navigate('GuestTabs', { screen: 'Explore' })} />
  </View>
);

/**
 * `flex: 1` gives the page the full height, without which `justifyContent` would have no room to
 * centre in.
 */
const styles = StyleSheet.create({
  page: { flex: 1, gap: 24, alignItems: 'center', justifyContent: 'center', padding: 24 },
});
