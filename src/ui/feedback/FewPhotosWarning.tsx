/*
 * Fills the general banner with a fixed warning about too few photos, in orange tones. The owner
 * decides when to show it and what the button does.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icons } from '@/icons/Icons';
import { BannerWithButton } from './BannerWithButton';

interface FewPhotosWarningProps {
  onAddPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** For the host of a spot that has too few photos. */
export const FewPhotosWarning = ({ onAddPress, style }: FewPhotosWarningProps) => (
  <BannerWithButton
    title="Warning"
    text="Spot traffic reduced due to too few photos. Add 10+ photos to your spot!"
    icon={<Icons.WarningTriangleIcon size={24} color="#F1890E" />}
    buttonTitle="Add now"
    onButtonPress={onAddPress}
    backgroundColor="#fdefdd"
    style={[styles.banner, style]}
  />
);

/**
 * These styles come after the banner's own, so the corner radius is 8 here instead of 12. The
 * owner's `style` comes later still and can change them.
 */
const styles = StyleSheet.create({
  banner: { borderWidth: 1, borderRadius: 8, borderColor: '#f9d09f' },
});
