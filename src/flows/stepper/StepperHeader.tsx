/*
 * Draws the stepper's default header: a button on the left, the title in the middle, Skip on the
 * right and the progress bar below. It holds no state; the stepper passes in the position and the
 * handlers, and both buttons are disabled while `isSubmitting` is true.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { pressedInARow } from '@/platform/early-presses';
import { IconButton } from '@/ui/buttons/IconButton';
import { RegularP, SemiBoldP } from '@/ui/text/variants';
import { StepperProgressBar } from './StepperProgressBar';

/** What a stepper tells its header, also one of the screen's own. */
export interface StepperHeaderProps {
  title?: string;
  /**
   * Counts from 0. At 0 the left button is a cross named Close, from 1 on an arrow named Back.
   */
  index: number;
  stepsCount: number;
  /**
   * A required step can't be skipped. When left out it counts as false, so Skip is offered.
   */
  required?: boolean;
  isSubmitting: boolean;
  /**
   * Called for Close and Back alike; the stepper decides from its index whether to leave the
   * screen or go back a step.
   */
  onBackPress: () => void;
  onSkipPress: () => void;
}

/**
 * For a required step Skip is made transparent, disabled and hidden from screen readers, but not
 * removed: its column still takes up 48 points, which keeps the title centred.
 */
export const StepperHeader = ({
  title,
  index,
  stepsCount,
  required = false,
  isSubmitting,
  onBackPress,
  onSkipPress,
}: StepperHeaderProps) => {
  // Added to the 16 points of top padding, so that the content starts below a notch or status bar.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: 16 + top }]}>
      <View style={styles.row}>
        <View style={styles.side}>
          <IconButton
            ref={pressedInARow}
            aria-label={index === 0 ? 'Close' : 'Back'}
            disabled={isSubmitting}
            hitSlop={20}
            onPress={onBackPress}
            style={styles.back}
          >
            {index === 0 ? <Icons.CloseIcon size={16} /> : <Icons.ChevronLeftIcon color={Palette.deepGray} />}
          </IconButton>
        </View>
        <RegularP align="center" flex={1}>
          {title}
        </RegularP>
        <View aria-hidden={required} style={[styles.side, required && styles.invisible]}>
          <TouchableOpacity
            ref={pressedInARow}
            accessibilityRole="button"
            disabled={required || isSubmitting}
            hitSlop={10}
            onPress={onSkipPress}
          >
            <SemiBoldP color="primaryGreen500" align="right">
              Skip
            </SemiBoldP>
          </TouchableOpacity>
        </View>
      </View>
      <StepperProgressBar index={index} stepsCount={stepsCount} />
    </View>
  );
};

const styles = StyleSheet.create({
  header: { backgroundColor: Palette.white },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingBottom: 16 },
  // Equal sides keep the title in the middle.
  side: { width: 48 },
  back: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  invisible: { opacity: 0 },
});
