/*
 * Lays out an icon beside any content in a tinted box, with the content taking the width that is
 * left.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';

interface SafetyBannerProps {
  /** In the place of the shield. */
  icon?: ReactNode;
  /**
   * Size and colour reach only the default shield; an icon passed in brings its own.
   */
  iconSize?: number;
  iconColor?: string;
  children: ReactNode;
}

export const SafetyBanner = ({ icon, iconSize, iconColor, children }: SafetyBannerProps) => (
  <View style={styles.box}>
    {icon ?? <Icons.CheckShieldIcon size={iconSize} color={iconColor} />}
    <View style={styles.text}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 8,
    backgroundColor: Palette.azure,
  },
  text: { flex: 1 },
});
