/*
 * Gathers what a guest needs to arrive: a map, the address, the access instructions and the access
 * photos. The reservation's status and spot decide whether the section shows at all. Missing
 * instructions or photos are said in words rather than left out, so the guest knows there is
 * nothing more to look for.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { guestVisitStatus } from '@/data/rules/bookings/guestVisitStatus';
import { getCroppedImage } from '@/data/rules/images';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import type { Visit } from '@/sections/booking/visit';
import { Row } from '@/ui/layout/Row';
import { MapWithMarker } from '@/ui/maps/MapWithMarker';
import { IconTitleStart } from '@/ui/rows/IconTitleStart';
import { MediumP, RegularP } from '@/ui/text/variants';
import { isPastCancelReservation } from '../visitRules';
import { VisitSection } from '../VisitSection';
import { AccessPhotos } from './AccessPhotos';
import { CopyButton } from './CopyButton';

interface HowToGetThereProps {
  reservation: Visit;
  /** The block below the map, to scroll to. */
  directionsRef?: Ref<View>;
  /**
   * Runs from the button under the address; the map is not given it.
   */
  openDirections: () => void;
  openAccessPhotos: () => void;
}

/** The way to the spot and into it. */
export const HowToGetThere = ({
  reservation,
  directionsRef,
  openDirections,
  openAccessPhotos,
}: HowToGetThereProps) => {
  const { spot } = reservation;
  // Once the visit is past or cancelled the whole section goes, and the exact address and position
  // with it. The block that directionsRef points to is then not rendered, so the ref stays empty.
  if (!spot || isPastCancelReservation(guestVisitStatus(reservation))) return null;
  // A photo without a cropped image becomes an empty list, which flatMap drops. Of three photos
  // with the second lacking an image, two addresses remain, in their order. The caption and the
  // grid both use this filtered list, so they cannot disagree.
  const photos = (spot.accessPhotos ?? []).flatMap(({ image }) => getCroppedImage(image) ?? []);
  // The two copy buttons differ by the address flag: with it the address is copied, without it the
  // instructions. The second is drawn only when there are instructions to copy.
  return (
    <VisitSection title="How to get there">
      <MapWithMarker
        latitude={spot.realLatitude}
        longitude={spot.realLongitude}
        height={183}
        isRealPosition
      />
      <View ref={directionsRef} style={styles.directions}>
        <IconTitleStart>
          <Icons.PinIcon />
          <>
            <Row items="flex-start" self="stretch" style={styles.copied}>
              <RegularP flex={1}>{spot.fullAddress}</RegularP>
              <CopyButton spot={spot} address />
            </Row>
            <Row onPress={openDirections} style={styles.button}>
              <Icons.DirectionsIcon size={20} />
              <MediumP>Get directions</MediumP>
            </Row>
          </>
        </IconTitleStart>
        <IconTitleStart>
          <Icons.InfoCircleIcon size={24} color={Palette.deepGray} />
          {spot.instructions ? (
            <Row items="flex-start" self="stretch" style={styles.copied}>
              <RegularP flex={1}>
                <MediumP>Access instructions:</MediumP> {spot.instructions}
              </RegularP>
              <CopyButton spot={spot} />
            </Row>
          ) : (
            <RegularP>No written access instructions provided</RegularP>
          )}
        </IconTitleStart>
        <IconTitleStart>
          <Icons.PhotoIcon size={24} color={Palette.deepGray} />
          <RegularP>{photos.length ? 'Access photos' : 'No access photos provided'}</RegularP>
        </IconTitleStart>
        <AccessPhotos urls={photos} onPress={openAccessPhotos} />
      </View>
    </VisitSection>
  );
};

/**
 * The button's top margin adds to no gap, because the address and the button sit in a fragment.
 */
const styles = StyleSheet.create({
  directions: { gap: 16 },
  copied: { gap: 8 },
  button: {
    gap: 8,
    height: 40,
    marginTop: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Palette.lightGray,
  },
});
