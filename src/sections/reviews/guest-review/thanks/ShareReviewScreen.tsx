/*
 * Thanks the guest and offers to share the review as a Facebook post. The link is fetched by the
 * id of the review in the route, and a loader stands in until that has ended. Both ways out lead
 * to the Explore tab: at once when the guest declines, or after the sharing is over.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { GuestReviewParams } from '@/app/routes/guestReview';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { send } from '@/data/analytics/send';
import { useFacebookLink } from '@/data/operations/reviews/spotReviews';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { facebook } from '@/platform/facebook';
import { StarLine } from '@/ui/badges/StarLine';
import { ButtonWithIcon } from '@/ui/buttons/ButtonWithIcon';
import { Loader } from '@/ui/feedback/Loader';
import { SpotImage } from '@/ui/images/SpotImage';
import { headerShadowStyle } from '@/ui/styles/shadows';
import { MediumP, RegularP, SemiBoldM1, SemiBoldP } from '@/ui/text/variants';

/**
 * Height of the band without the safe area, which is added to it and to the card's margin alike.
 * With an inset of 47 the band is 223 high and the card starts at 159, so they overlap by 176 -
 * 112 = 64 on every phone.
 */
const BAND = 176;
/** So much of the band lies over the card. */
const BAND_ABOVE_CARD = 112;

/** Asks a happy guest to tell others of the spot. */
export const ShareReviewScreen = ({
  route,
  navigation,
}: GuestScreenProps<'ShareReview', GuestReviewParams>) => {
  // `thankfulReviewScreen` picks this page for five stars only, which is why the star line below
  // has a fixed 5.
  const { reservation, review } = route.params;
  const { spot } = reservation;
  const { top } = useSafeAreaInsets();
  const { link, loading } = useFacebookLink(review.id);
  const goHome = () => navigation.navigate('GuestTabs', { screen: 'Explore' });

  const share = () =>
    send(async () => {
      // Without a link there is nothing to hand to Facebook, so the press ends here and the guest
      // stays on the page.
      if (!link) return;
      await facebook.shareLink(link);
      // The guest may have gone to another screen while the share was open, and mustn't be pulled
      // away from it.
      if (navigation.isFocused()) goHome();
    });

  // Has to stay below the hooks, which React needs to run in the same order on every render.
  if (loading) return <Loader />;
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.page}>
      <View style={[styles.band, { height: BAND + top, paddingTop: top + 24 }]}>
        <Icons.StarCheckIcon size={32} color={Palette.primaryGreen500} />
        <SemiBoldP>Thank for your review!</SemiBoldP>
      </View>
      <View style={[styles.card, { marginTop: BAND_ABOVE_CARD + top }]}>
        <SpotImage spot={spot} style={styles.picture} />
        <View style={styles.panel}>
          <StarLine rating={5} size={20} />
          <SemiBoldM1 align="center">Mind helping your host?</SemiBoldM1>
          <RegularP align="center">
            Please share your review to help {spot?.host?.firstname} spread the word about their spot!
          </RegularP>
          <ButtonWithIcon
            title="Create Facebook post"
            icon={<Icons.FacebookIcon size={16} />}
            onPress={() => void share()}
            style={styles.facebook}
          />
        </View>
      </View>
      <MediumP align="center" onPress={goHome}>
        Not right now
      </MediumP>
    </ScrollView>
  );
};

/**
 * The absolute band takes no room in the column, so the card's top margin alone decides where the
 * card starts. The band is rendered first and is therefore painted beneath the card.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: Palette.white },
  page: { gap: 24, paddingBottom: 24 },
  band: { position: 'absolute', left: 0, right: 0, alignItems: 'center', gap: 8, backgroundColor: '#DFFFDF' },
  card: { marginHorizontal: 16 },
  picture: { width: '100%', height: 176, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  panel: {
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: Palette.white,
    ...headerShadowStyle,
  },
  facebook: { backgroundColor: '#1877F2' },
});
