/*
 * Stacks the head of a spot's page: name, place, enclosure and size, rating, badges, host and the
 * button that looks for a time. The spot goes down to each piece, which leaves itself out when it
 * has nothing to show. Presses travel the other way, through callbacks that the caller supplies,
 * so nothing here navigates by itself.
 */
import { StyleSheet, View } from 'react-native';
import type { Spot } from '@/data/operations/records';
import { roundRating } from '@/data/rules/formats';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { WideButton } from '@/ui/buttons/WideButton';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { Row } from '@/ui/layout/Row';
import { DashedText } from '@/ui/marks/DashedText';
import { Dot } from '@/ui/marks/Dot';
import { PageTitle } from '@/ui/text/PageTitle';
import { MediumP, RegularP } from '@/ui/text/variants';
import { TouchableDashText } from '@/ui/touchables/TouchableDashText';
import { EnclosureAndSize } from './EnclosureAndSize';
import { PlaceLine } from './PlaceLine';
import { SpotBadges } from './SpotBadges';

interface RatingLineProps {
  spot: Spot;
  onReviewsPress: () => void;
}

/**
 * The number of reviews decides about the whole line, so a rating without reviews isn't shown.
 * With reviews but no rating the star and the dot drop out and "1 review" or "2 reviews" stands
 * alone. The `!!` matters: a bare 0 would be rendered, and React Native doesn't allow a number
 * outside a text.
 */
const RatingLine = ({ spot: { rating, reviewsCount }, onReviewsPress }: RatingLineProps) =>
  !!reviewsCount && (
    <Row>
      {!!rating && (
        <>
          <Icons.StarIcon size={20} color={Palette.alertWarning500} />
          <MediumP margin={{ left: 4 }}>{roundRating(rating)}</MediumP>
          <Dot />
        </>
      )}
      <TouchableDashText onPress={onReviewsPress}>
        <RegularP>
          {reviewsCount} {reviewsCount === 1 ? 'review' : 'reviews'}
        </RegularP>
      </TouchableDashText>
    </Row>
  );

interface SpotTitleProps {
  spot: Spot;
  distance: string | null;
  onFencingPress: () => void;
  onReviewsPress: () => void;
  onHostPress: () => void;
  onMemberDiscountPress: () => void;
  /**
   * Offered for a live spot whose guest isn't banned; otherwise the button is absent rather than
   * disabled.
   */
  onFindTimePress: () => void;
}

/** What a guest wants to know first. */
export const SpotTitle = ({ spot, distance, ...actions }: SpotTitleProps) => {
  // The host may be missing, and the row also needs a name to show. The avatar and the shield are
  // read inside that check.
  const { host } = spot;
  return (
    <View style={styles.lines}>
      <PageTitle>{spot.title}</PageTitle>
      <PlaceLine spot={spot} distance={distance} />
      <EnclosureAndSize spot={spot} onFencingPress={actions.onFencingPress} />
      <RatingLine spot={spot} onReviewsPress={actions.onReviewsPress} />
      <SpotBadges spot={spot} onMemberDiscountPress={actions.onMemberDiscountPress} />
      {host?.nameAndInitial && (
        <Row onPress={actions.onHostPress} style={styles.host}>
          <UserAvatar size={32} url={host.avatar} />
          <RegularP style={styles.fixed}>Hosted by</RegularP>
          <DashedText dashColor="lightGray" style={styles.name}>
            <RegularP>{host.nameAndInitial}</RegularP>
          </DashedText>
          <View>{host.stripeVerified && <Icons.CheckShieldIcon size={16} />}</View>
        </Row>
      )}
      {spot.live && !spot.guestBanned && (
        <WideButton title="Find an available time" onPress={actions.onFindTimePress} />
      )}
    </View>
  );
};

/**
 * In a narrow row the host's name gives way, while "Hosted by" keeps its full width.
 */
const styles = StyleSheet.create({
  lines: { gap: 16, paddingVertical: 24 },
  host: { gap: 8, maxWidth: '100%' },
  fixed: { flexShrink: 0 },
  name: { flexShrink: 1 },
});
