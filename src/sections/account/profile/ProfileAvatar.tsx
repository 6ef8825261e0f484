/*
 * Shows the profile picture as one large button, with a pencil laid over its corner and, below it,
 * the error and the upload spinner. It keeps no state: the caller says what to show and handles
 * the press.
 */
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { ErrorText } from '@/ui/fields/ErrorText';
import { UserAvatar } from '@/ui/images/UserAvatar';

interface ProfileAvatarProps {
  url?: string | null;
  onPress: () => void;
  /**
   * Separate from `uploading`, which only shows the spinner: to stop presses during an upload the
   * caller has to set this as well.
   */
  disabled: boolean;
  uploading: boolean;
  isMissed: boolean;
}

/** The person's picture with a pencil on it. */
export const ProfileAvatar = ({ url, onPress, disabled, uploading, isMissed }: ProfileAvatarProps) => (
  <View style={styles.block}>
    <TouchableOpacity
      accessibilityRole="button"
      aria-label="Change profile picture"
      disabled={disabled}
      onPress={onPress}
    >
      <UserAvatar size={120} url={url} />
      <View style={styles.pencil}>
        <Icons.EditIcon size={20} color={Palette.deepGray} />
      </View>
    </TouchableOpacity>
    <ErrorText show={isMissed} text="Photo is required" />
    {uploading && <ActivityIndicator accessibilityLabel="Uploading" size="large" color={Palette.deepGray} />}
  </View>
);

/**
 * The pencil's radius of 18 is half of its 36 by 36 box, which makes it a circle.
 */
const styles = StyleSheet.create({
  block: { alignSelf: 'center', alignItems: 'center', gap: 8 },
  pencil: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: Palette.fogGray,
    backgroundColor: Palette.white,
  },
});
