/*
 * Tells the guest that the chosen date has no times, with a link to the favorite spots as a way
 * on. For a weekend day it adds a tip to book earlier.
 */
import { StyleSheet } from 'react-native';
import { type Day, isWeekend } from '@/data/rules/days';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { MediumP, RegularP } from '@/ui/text/variants';

interface NoTimeAvailableProps {
  /**
   * Decides just whether the tip shows; the text doesn't name the day.
   */
  selectedDay: Day;
  onFavPress: () => void;
}

export const NoTimeAvailable = ({ selectedDay, onFavPress }: NoTimeAvailableProps) => (
  <>
    <RegularP>Bummer! There are no available times for the selected date.</RegularP>
    {isWeekend(selectedDay) && (
      <Row self="stretch" items="flex-start" margin={{ top: 24 }} style={styles.tip}>
        <Icons.LightIcon />
        <RegularP style={styles.text}>
          <MediumP>Tip</MediumP>: weekends are very popular! Try booking more in advance to find available
          times.
        </RegularP>
      </Row>
    )}
    <MediumP align="center" color="primaryGreen500" onPress={onFavPress} style={styles.link}>
      View my favorite spots
    </MediumP>
  </>
);

/**
 * `flex: 1` keeps the long tip in the room beside the icon, so that it wraps.
 */
const styles = StyleSheet.create({
  tip: { gap: 12, padding: 16, borderWidth: 1, borderRadius: 8, borderColor: Palette.softGray },
  text: { flex: 1 },
  link: { marginTop: 24, paddingVertical: 10 },
});
