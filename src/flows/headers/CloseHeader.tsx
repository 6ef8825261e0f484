/*
 * Draws a closing bar that makes its own room for the status bar, and returns `false`, which React
 * renders as nothing, when `show` is off.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';

interface CloseHeaderProps {
  onClosePress: () => void;
  show?: boolean;
}

/** A white bar at the top of the screen. A press anywhere on it closes. */
export const CloseHeader = ({ onClosePress, show = true }: CloseHeaderProps) => {
  // With an inset of 47 the bar is 103 high and padded by 63 above and 16 below, which leaves 24
  // for the icon.
  const { top } = useSafeAreaInsets();
  return (
    show && (
      <Row
        self="stretch"
        aria-label="Close"
        onPress={onClosePress}
        style={[styles.bar, { height: 56 + top, paddingTop: 16 + top }]}
      >
        <Icons.CloseIcon />
      </Row>
    )
  );
};

const styles = StyleSheet.create({
  bar: { paddingHorizontal: 16, paddingBottom: 16, backgroundColor: Palette.white },
});
