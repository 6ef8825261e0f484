/*
 * Explains in a sheet what accepting a shared visit means; it keeps no state, so whoever shows it
 * decides when it is open and has to close it through `onClose`.
 */
import { StyleSheet, View } from 'react-native';
import { Bullet } from '@/ui/marks/Bullet';
import { InfoSheet } from '@/ui/sheet/InfoSheet';
import { RegularP } from '@/ui/text/variants';

/**
 * Each sentence is also the React key of its line, so no two may be the same.
 */
const POINTS = [
  'Upon acceptance, you will be included in the list of guests, which is visible to the host and other attendees.',
  'You will have access to the reservation details.',
  'You cannot edit or cancel the reservation.',
  'You can remove yourself from the reservation at any time.',
  'If you bring any dogs, make sure the reservation owner has added them to the booking.',
];

export const HowWorkModal = (sheet: { present: boolean; onClose: () => void }) => (
  <InfoSheet
    {...sheet}
    title="How does it work?"
    text="When someone shares a reservation link with you, keep this in mind:"
  >
    <View style={styles.points}>
      {POINTS.map((point) => (
        <RegularP key={point}>
          <Bullet color="darkGray" />
          {point}
        </RegularP>
      ))}
    </View>
  </InfoSheet>
);

const styles = StyleSheet.create({ points: { gap: 12, marginBottom: 24 } });
