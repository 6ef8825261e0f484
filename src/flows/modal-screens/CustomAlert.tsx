/*
 * Puts its children on a white card inside a `ModalLayer`. The caller owns `present` and has to
 * change it when `onClose` asks for that.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Palette } from '@/palette';
import type { SheetProps } from '@/ui/sheet/CommonModal';
import { ModalLayer } from '@/ui/sheet/layer/ModalLayer';

interface CustomAlertProps extends PropsWithChildren, SheetProps {
  /**
   * `modal` styles the layer around the card, `body` the card itself. Both come after the
   * defaults, so a `paddingBottom` in `modal` replaces the one for the safe area.
   */
  customStyle?: { modal?: StyleProp<ViewStyle>; body?: StyleProp<ViewStyle> };
}

/** A small card over the screen for a short warning or question. */
export const CustomAlert = ({ present, onClose, customStyle, children }: CustomAlertProps) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <ModalLayer present={present} onClose={onClose} style={[{ paddingBottom: bottom }, customStyle?.modal]}>
      <View style={[styles.card, customStyle?.body]}>{children}</View>
    </ModalLayer>
  );
};

/**
 * `flexShrink` lets the card give way when the screen is lower than its content.
 */
const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    margin: 16,
    padding: 16,
    paddingTop: 24,
    borderRadius: 8,
    backgroundColor: Palette.white,
  },
});
