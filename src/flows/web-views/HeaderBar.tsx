/*
 * Lays out the bar that the back and close headers share: a button with the icon they pass as
 * children, the title, and an empty side that balances the button.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { concernSESize } from '@/data/device/screenSize';
import { Palette } from '@/palette';
import { IconButton } from '@/ui/buttons/IconButton';
import { SemiBoldM2 } from '@/ui/text/variants';

interface HeaderBarProps {
  title: string;
  label: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A way out at the left and a title, above a web page. */
export const HeaderBar = ({ title, label, onPress, style, children }: PropsWithChildren<HeaderBarProps>) => (
  <View style={[styles.bar, style]}>
    <View style={styles.side}>
      <IconButton aria-label={label} hitSlop={12} style={styles.button} onPress={onPress}>
        {children}
      </IconButton>
    </View>
    <SemiBoldM2 role="heading" align="center" style={styles.title}>
      {title}
    </SemiBoldM2>
    <View style={styles.side} />
  </View>
);

/**
 * Exported for `BackHeaderTitle`, which adds the inset to it: a `paddingTop` replaces the
 * `paddingVertical` at the top.
 */
export const BAR_PADDING = concernSESize(24, 18);

/**
 * Both sides grow equally, which keeps the title in the middle. A long title shrinks and wraps, as
 * the sides keep at least 40 for the button.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: BAR_PADDING,
    borderBottomWidth: 1,
    borderBottomColor: Palette.softGray,
  },
  side: { flex: 1, minWidth: 40 },
  button: { alignSelf: 'flex-start' },
  title: { flexShrink: 1, fontSize: 22 },
});
