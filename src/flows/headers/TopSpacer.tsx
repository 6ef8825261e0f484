import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Palette } from '@/palette';

/** In the place of a header: keeps the screen below the status bar. */
export const TopSpacer = () => <View style={[styles.spacer, { height: useSafeAreaInsets().top }]} />;

const styles = StyleSheet.create({
  spacer: { backgroundColor: Palette.white },
});
