/*
 * Draws a round, pressable avatar with a camera badge, and swaps both for a spinner while a new
 * picture is loading.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Spinner } from '@/ui/feedback/Spinner';
import { UserAvatar } from '@/ui/images/UserAvatar';

interface UserPhotoProps {
  avatar?: string | null;
  loading: boolean;
  /**
   * Separate from loading, because the picture may also be locked while something else is going
   * on, such as a booking, and then it stays visible.
   */
  disabled: boolean;
  onImagePress: () => void;
}

const SIZE = 120;

/** The guest's picture, which a press changes. */
export const UserPhoto = ({ avatar, loading, disabled, onImagePress }: UserPhotoProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label="Profile photo"
    aria-busy={loading}
    disabled={disabled}
    onPress={onImagePress}
    style={styles.frame}
  >
    {loading ? <Spinner /> : <UserAvatar url={avatar} size={SIZE} />}
    {!loading && (
      <View style={styles.camera}>
        <Icons.CameraIcon size={20} color={Palette.white} />
      </View>
    )}
  </TouchableOpacity>
);

/**
 * Half the side as radius makes a circle: 120 gives 60. The badge works likewise, as its icon of
 * 20 with 8 of padding on both sides is 36 wide, with a radius of 18.
 */
const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: Palette.showWhite,
  },
  camera: {
    position: 'absolute',
    bottom: -8,
    padding: 8,
    borderRadius: 18,
    backgroundColor: Palette.primaryGreen500,
  },
});
