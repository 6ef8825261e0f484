/*
 * Draws the header for the steps that complete a new spot: back button and title above a progress
 * bar. It holds no state; title, position and back action come from the stepper, which is given
 * this component as its CustomHeader.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { StepperHeaderProps } from '@/flows/stepper/StepperHeader';
import { StepperProgressBar } from '@/flows/stepper/StepperProgressBar';
import { Palette } from '@/palette';
import { BackButton } from '@/ui/buttons/BackButton';
import { Row } from '@/ui/layout/Row';
import { headerShadowStyle } from '@/ui/styles/shadows';
import { RegularP } from '@/ui/text/variants';

/** Like the usual one of a stepper, without a way to skip. */
export const AddSpotHeader = ({
  title,
  onBackPress,
  index,
  stepsCount,
}: Pick<StepperHeaderProps, 'title' | 'onBackPress' | 'index' | 'stepsCount'>) => {
  // Added to the fixed 16 points, so that the content starts below the status bar or notch while
  // the white background still reaches the top edge: an inset of 47 gives a padding of 63.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingTop: 16 + top }]}>
      <Row self="stretch" style={styles.row}>
        <BackButton size={20} onPress={onBackPress} />
        <RegularP role="heading" flex={1} align="center" style={styles.title}>
          {title}
        </RegularP>
      </Row>
      <StepperProgressBar index={index} stepsCount={stepsCount} />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { zIndex: 1, backgroundColor: Palette.white, ...headerShadowStyle },
  row: { paddingHorizontal: 16, paddingBottom: 16 },
  // As much as the chevron takes at the other side.
  title: { marginRight: 20 },
});
