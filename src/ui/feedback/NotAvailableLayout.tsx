/*
 * Renders nothing until `show` is set, then a half-transparent black layer with a centred text.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MediumM2 } from '../text/variants';

interface NotAvailableLayoutProps {
  show?: boolean;
  text?: string;
  style?: StyleProp<ViewStyle>;
}

/** Darkens the picture that it lies over and says why. */
export const NotAvailableLayout = ({ show, text, style }: NotAvailableLayoutProps) =>
  show ? (
    <View style={[styles.overlay, style]}>
      <MediumM2 color="fogGray" align="center">
        {text}
      </MediumM2>
    </View>
  ) : null;

/**
 * Being absolute, the layer takes no room of its own: it fills the parent, and zIndex 1 lifts it
 * over siblings without one.
 */
const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: '100%',
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
});
