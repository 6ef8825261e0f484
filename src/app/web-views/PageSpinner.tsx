import { ActivityIndicator, StyleSheet } from 'react-native';
import { Palette } from '@/palette';

/** Fills the screen until its page can show. */
export const PageSpinner = () => (
  <ActivityIndicator
    accessibilityLabel="Loading"
    size="large"
    color={Palette.primaryGreen600}
    style={styles.spinner}
  />
);

const styles = StyleSheet.create({ spinner: { flex: 1 } });
