/*
 * Draws a small label with the name of whoever gave a photo and the month of it, or nothing if no
 * giver is known. The theme picks the background and the text colour together, so that they stay
 * readable on each other.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { dayjs } from '@/data/rules/dayjs';
import { Palette } from '@/palette';
import { RegularS2 } from '@/ui/text/variants';

interface SubmittedByProps {
  item: { providedBy?: { nameAndInitial?: string | null } | null; createdAt?: string | null };
  theme?: 'dark' | 'light';
  style?: StyleProp<ViewStyle>;
}

/** Who gave a photo, and when; nothing for photos of the host's own. */
export const SubmittedBy = ({ item, theme = 'dark', style }: SubmittedByProps) => {
  const { providedBy, createdAt } = item;
  if (!providedBy) return null;
  return (
    <View style={[styles.box, styles[theme], style]}>
      <RegularS2 color={theme === 'dark' ? 'white' : 'darkGray'}>
        Submitted by: {providedBy.nameAndInitial} - {dayjs(createdAt ?? undefined).format('MMMM YYYY')}
      </RegularS2>
    </View>
  );
};

/**
 * `dark` and `light` are looked up by the theme's name, so a new theme needs an entry here.
 */
const styles = StyleSheet.create({
  box: { zIndex: 1, paddingVertical: 4, paddingHorizontal: 8, borderRadius: 4 },
  dark: { backgroundColor: '#0009' },
  light: { backgroundColor: Palette.fogGray },
});
