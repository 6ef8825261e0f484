/*
 * Turns the optional facts of a spot into up to two rows of small texts. The first row holds the
 * chips for fence and size, with the rating opposite them; the second holds the price, with the
 * place opposite. Each fact is checked on its own, so a spot with gaps in its data still gets a
 * tidy card. The distance also needs the viewer's position, which comes from the caller and not
 * from the spot.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { distanceFormater } from '@/data/rules/distance';
import { formatLargeNumber, roundRating } from '@/data/rules/formats';
import { inCredits } from '@/data/rules/money';
import { ENCLOSURE_TYPE } from '@/data/rules/spots/spotOptions';
import { spotCityState } from '@/data/rules/spots/spots';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '../layout/Row';
import { MediumS1, MediumS2, RegularS1, SemiBoldP } from '../text/variants';

interface SpotMetaChipsProps {
  spot: {
    enclosureType?: string | null;
    /** In acres. */
    size?: number | null;
    rating?: number | null;
    /**
     * Read only when there is a rating; a missing count then shows as 0.
     */
    reviewsCount?: number | null;
    /** In credits, for one dog and hour. */
    price?: number | null;
    city?: string | null;
    stateShort?: string | null;
    /** In miles. */
    distanceFrom?: number | null;
  };
  /**
   * Both coordinates are needed before a distance shows. They only decide whether it shows: the
   * number itself is the spot's `distanceFrom`.
   */
  currentPosition?: { latitude?: number | null; longitude?: number | null } | null;
}

/**
 * Has the same keys as the lookup in ENCLOSURE_TYPE. A type with a text but no picture here still
 * gets its chip, with the text alone.
 */
const fencePictures: Record<string, ReactNode> = {
  FULLY_FENCED: <Icons.FenceOutlineIcon size={16} />,
  PARTIALLY_FENCED: <Icons.PartiallyFenceIcon size={16} />,
  UNFENCED: <Icons.UnfencedFenceIcon size={16} />,
};

/** What a spot's card says under the title: fence, size, rating, price and place. */
export const SpotMetaChips = ({ spot, currentPosition }: SpotMetaChipsProps) => {
  const { enclosureType, size, rating, reviewsCount, price, city, distanceFrom } = spot;
  // Where the lookup finds no text, the fence chip is left out altogether, picture included.
  const fence = ENCLOSURE_TYPE[enclosureType ?? ''];
  // Null without a position, even if the spot brings a `distanceFrom`. A formatter result that is
  // empty has the same effect below: the place then stands without a distance, as it does for 250
  // miles, while 1.44 becomes "1.4 mi from you".
  const distance =
    currentPosition?.latitude && currentPosition.longitude ? distanceFormater(distanceFrom) : null;
  // The `!!` before numbers matters: React would render a bare 0 as text, and React Native throws
  // for text outside a Text component. A size or rating of 0 therefore shows nothing. The price is
  // laid out even when only the city is known, hidden from sight and from screen readers, so
  // `inCredits` also runs for a missing price.
  return (
    <>
      <Row self="stretch" content="space-between" wrap>
        <Row style={styles.chips}>
          {fence && <Chip picture={fencePictures[enclosureType ?? '']} text={fence} />}
          {!!size && <Chip picture={<Icons.SizeIcon size={16} />} text={`${size} acres`} />}
        </Row>
        {!!rating && (
          <Row>
            <Icons.StarIcon size={20} color={Palette.alertWarning500} />
            <MediumS1 margin={{ horizontal: 4 }}>{roundRating(rating)}</MediumS1>
            <RegularS1 color="mediumGray">({formatLargeNumber(reviewsCount ?? 0)})</RegularS1>
          </Row>
        )}
      </Row>
      {(!!price || !!city) && (
        <Row self="stretch" content="space-between" margin={{ top: 12 }}>
          <Row aria-hidden={!price} style={[styles.price, !price && styles.hidden]}>
            <SemiBoldP>{inCredits(price)}</SemiBoldP>
            <RegularS1 margin={{ left: 8 }}>dog / hour</RegularS1>
          </Row>
          {!!city && (
            <Row style={styles.place}>
              <Icons.PinIcon size={16} />
              <MediumS2 align="right" numberOfLines={1} style={styles.placeName}>
                {spotCityState(spot)} {distance && `• ${distance} mi from you`}
              </MediumS2>
            </Row>
          )}
        </Row>
      )}
    </>
  );
};

/**
 * One line of text at most, so a long one is cut rather than making the pill higher.
 */
const Chip = ({ picture, text }: { picture: ReactNode; text: string }) => (
  <Row style={styles.chip}>
    {picture}
    <RegularS1 numberOfLines={1} margin={{ left: 6 }}>
      {text}
    </RegularS1>
  </Row>
);

const styles = StyleSheet.create({
  chips: { gap: 4 },
  chip: { paddingHorizontal: 7, borderRadius: 100, backgroundColor: Palette.showWhite },
  price: { flexGrow: 1 },
  // The place keeps its position.
  hidden: { opacity: 0 },
  // On most phones a usual place with its distance just fits.
  place: { flexShrink: 1, marginLeft: 8, alignSelf: 'center' },
  placeName: { flexShrink: 1, marginLeft: 6 },
});
