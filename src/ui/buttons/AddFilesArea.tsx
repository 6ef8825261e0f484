/*
 * Draws a pressable area with an icon above a title, and swaps both for a spinner while loading.
 * Its size and border are left to the caller's `style`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { Spinner } from '../feedback/Spinner';
import { MediumP } from '../text/variants';

interface AddFilesAreaProps {
  /**
   * Also the accessible name, trimmed, so the button keeps its name while the spinner hides the
   * title.
   */
  title: string;
  icon: ReactNode;
  /**
   * Disables the area too, so a second press can't start while the first is being handled.
   */
  loading: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Stands where the first file will be. */
export const AddFilesArea = ({ title, icon, loading, onPress, style }: AddFilesAreaProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label={title.trim()}
    aria-busy={loading}
    disabled={loading}
    onPress={onPress}
    style={[styles.area, style]}
  >
    {loading ? (
      <Spinner />
    ) : (
      <>
        {icon}
        <MediumP>{title}</MediumP>
      </>
    )}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center', gap: 8, borderRadius: 8 },
});
