/*
 * Draws the box that starts the upload of a picture and, while one is under way, shows its
 * progress in the same place.
 */
import { ActivityIndicator, StyleSheet, TouchableOpacity } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { RegularP } from '@/ui/text/variants';

interface PlaceholderProps {
  onPress: () => void;
  /**
   * Also disables the box, so a second upload can't be started from here before the first is over.
   */
  loading: boolean;
}

/** Stands where the next picture will be. */
export const Placeholder = ({ onPress, loading }: PlaceholderProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-busy={loading}
    disabled={loading}
    onPress={onPress}
    style={styles.box}
  >
    {loading ? <ActivityIndicator size="large" color={Palette.mediumGray} /> : <Icons.AddFileIcon />}
    <RegularP>{loading ? 'Uploading...' : 'Upload another picture'}</RegularP>
  </TouchableOpacity>
);

/**
 * As high as an `ImageCard`, so the box takes the same room as the picture that will follow.
 */
const styles = StyleSheet.create({
  box: {
    gap: 8,
    alignItems: 'center',
    justifyContent: 'center',
    height: 200,
    borderWidth: 1,
    borderColor: Palette.fogGray,
    borderRadius: 8,
  },
});
