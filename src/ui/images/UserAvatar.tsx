/*
 * Shows a person's picture cut to a circle, or an icon of the same size when the address is
 * missing or empty, and makes it a button when there is something to do.
 */
import { Image } from 'expo-image';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { getCroppedImage } from '@/data/rules/images';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';

interface UserAvatarProps {
  size?: number;
  url?: string | null;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

export const UserAvatar = ({ size = 48, url, style, onPress }: UserAvatarProps) => {
  // The copy is asked for at twice the shown size, to stay sharp on dense screens: 32 loads one of
  // 64.
  const picture = url ? (
    <Image
      accessibilityLabel=""
      source={getCroppedImage(url, size * 2)}
      style={[styles.picture, { width: size, height: size, borderRadius: size / 2 }]}
    />
  ) : (
    <Icons.AvatarIcon size={size} />
  );
  if (!onPress) return <View style={style}>{picture}</View>;
  return (
    <TouchableOpacity accessibilityRole="button" aria-label="Profile" onPress={onPress} style={style}>
      {picture}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  picture: { backgroundColor: Palette.showWhite },
});
