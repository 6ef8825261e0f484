/*
 * Renders fixed sample data through the badge, chip and star components, so that their variants
 * can be compared in one scrolling page. Nothing is loaded. The chip samples mostly derive from
 * one shared record, and the only state is the rating of the one star line that can be pressed.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { NewBadge } from '@/ui/badges/NewBadge';
import { RisingStartBadge } from '@/ui/badges/RisingStartBadge';
import { SpotMetaChips } from '@/ui/badges/SpotMetaChips';
import { StarLine } from '@/ui/badges/StarLine';
import { StarLineReviewCount } from '@/ui/badges/StarLineReviewCount';
import { UserVerifiedInfo } from '@/ui/badges/UserVerifiedInfo';
import { Divider } from '@/ui/layout/Divider';
import { Row } from '@/ui/layout/Row';
import { SemiBoldM2 } from '@/ui/text/variants';

/**
 * The second and third chip samples spread this record and override some fields, so a change here
 * reaches them too. The rating 4.83 goes to all three, while the price 7.5 goes only to the first,
 * as the others set 1 and 12.
 */
const spot = {
  enclosureType: 'FULLY_FENCED',
  size: 2,
  rating: 4.83,
  reviewsCount: 1001,
  price: 7.5,
  city: 'Seattle',
  stateShort: 'wa',
  distanceFrom: 1.44,
};
/**
 * Goes to the three full samples. The Austin one gets no position, distance, size or price, which
 * makes it the sample for missing data.
 */
const seattle = { latitude: 47.6, longitude: -122.3 };

/** What stands under a spot's title or a person's name, in its variants. */
export const Page = () => {
  // Belongs to the star line of size 32 alone: onStarPress stores the new rating, which comes back
  // as its rating prop.
  const [rating, setRating] = useState(3);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <SemiBoldM2>NewBadge, RisingStartBadge</SemiBoldM2>
      <Row style={styles.row}>
        <NewBadge show />
        <RisingStartBadge show />
      </Row>

      <SemiBoldM2>SpotMetaChips</SemiBoldM2>
      <SpotMetaChips spot={spot} currentPosition={seattle} />
      <Divider />
      <SpotMetaChips
        spot={{ ...spot, enclosureType: 'PARTIALLY_FENCED', size: 0.25, price: 1, distanceFrom: 250 }}
        currentPosition={seattle}
      />
      <Divider />
      <SpotMetaChips
        spot={{
          ...spot,
          enclosureType: 'UNFENCED',
          price: 12,
          city: 'South San Francisco',
          stateShort: 'ca',
        }}
        currentPosition={seattle}
      />
      <Divider />
      <SpotMetaChips spot={{ city: 'Austin', stateShort: 'tx' }} />

      <SemiBoldM2>StarLine: 4.56, 4.45, 0.5, none, yours</SemiBoldM2>
      <StarLine rating={4.56} />
      <StarLine rating={4.45} />
      <StarLine rating={0.5} />
      <StarLine />
      <StarLine rating={rating} size={32} onStarPress={setRating} style={styles.star} />
      <StarLineReviewCount rating={4.5} reviewsCount={12} />

      <SemiBoldM2>UserVerifiedInfo</SemiBoldM2>
      <UserVerifiedInfo userInfo={{ firstname: 'Gina', stripeVerified: true, emailVerified: true }} />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { gap: 12, padding: 16 },
  row: { gap: 12 },
  star: { marginRight: 8 },
});
