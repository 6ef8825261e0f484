import type { ImageStyle } from 'expo-image';
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { CreatedFrom } from '@/data/schema/createdFrom';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { NewBadge } from '@/ui/badges/NewBadge';
import { RisingStartBadge } from '@/ui/badges/RisingStartBadge';
import { SpotMetaChips } from '@/ui/badges/SpotMetaChips';
import { ShareButton } from '@/ui/buttons/ShareButton';
import { NotAvailableLayout } from '@/ui/feedback/NotAvailableLayout';
import { Row } from '@/ui/layout/Row';
import { RegularP } from '@/ui/text/variants';
import { LikeButton } from './LikeButton';
import { type CardSpot, SpotPictures } from './SpotPictures';
import { TopBadge } from './TopBadge';

type MetaChips = ComponentProps<typeof SpotMetaChips>;

interface SpotListItemProps<Spot> {
  spot: Spot;
  /** The second argument is the photo that was pressed; 0 for everything else. */
  onPress: (spot: Spot, photoIndex: number) => void;
  /** The size and corners of the picture. */
  imageStyle: StyleProp<ImageStyle>;
  style?: StyleProp<ViewStyle>;
  /** All photos to page through, in place of one. */
  carouselMode?: boolean;
  /** Darkens the top of the photos. */
  showGradientHeader?: boolean;
  currentPosition?: MetaChips['currentPosition'];
}

interface ListedSpot extends CardSpot {
  title?: string | null;
  live?: boolean | null;
  top?: boolean | null;
  risingStar?: boolean | null;
  new?: boolean | null;
  offerRoamcard?: boolean | null;
}

/** The card of a spot in a list. */
export const SpotListItem = <Spot extends ListedSpot & MetaChips['spot']>({
  spot,
  onPress,
  style,
  currentPosition,
  showGradientHeader,
  ...pictures
}: SpotListItemProps<Spot>) => (
  <View style={style}>
    <ShareButton
      spot={spot}
      source="spot_tile_share"
      // White would be lost on a bright sky.
      color={showGradientHeader ? 'white' : Palette.deepGray}
      style={[styles.overPicture, styles.share]}
    />
    <LikeButton
      spotId={spot.id}
      createdFrom={CreatedFrom.FavoriteSearchApp}
      style={[styles.overPicture, styles.like]}
    />
    {/* They share a place, where the last one covers the others. */}
    {spot.top && <TopBadge show style={[styles.overPicture, styles.badge]} />}
    {spot.risingStar && <RisingStartBadge show style={[styles.overPicture, styles.badge]} />}
    {spot.new && <NewBadge show style={[styles.overPicture, styles.badge]} />}

    <View>
      <SpotPictures
        {...pictures}
        showGradientHeader={showGradientHeader}
        spot={spot}
        onPress={(photoIndex) => onPress(spot, photoIndex)}
      />
      {!spot.live && <NotAvailableLayout show text="Not available" style={styles.notAvailable} />}
    </View>

    <TouchableOpacity accessibilityRole="link" onPress={() => onPress(spot, 0)}>
      <Row items="flex-start" self="stretch" margin={{ vertical: 12 }}>
        <RegularP color="deepGray" flex={1} numberOfLines={2}>
          {spot.title}
        </RegularP>
        {spot.offerRoamcard && (
          <View style={styles.membership}>
            <Icons.RoamcardIcon />
          </View>
        )}
      </Row>
      <SpotMetaChips spot={spot} currentPosition={currentPosition} />
    </TouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  overPicture: { position: 'absolute', top: 8, zIndex: 3 },
  share: { right: 46 },
  like: { right: 8 },
  badge: { left: 8 },
  // The picture below it can still be pressed.
  notAvailable: { pointerEvents: 'none' },
  membership: { marginLeft: 12 },
});
