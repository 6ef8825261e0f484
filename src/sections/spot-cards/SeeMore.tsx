/*
 * Draws a round arrow button, or nothing while show is false, so a list can pass it as a fixed
 * footer.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';

/** Leads on from the end of a row. */
export const SeeMore = ({ show, onPress }: { show: boolean; onPress: () => void }) =>
  show ? (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label="See more"
      onPress={onPress}
      style={styles.button}
    >
      <Icons.ArrowForwardIcon color={Palette.mediumGray} />
    </TouchableOpacity>
  ) : null;

/**
 * The radius of 40 is half of the 80 by 80 box, which makes it a circle.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    width: 80,
    height: 80,
    borderRadius: 40,
    backgroundColor: Palette.showWhite,
  },
});
