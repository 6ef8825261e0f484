import { StyleSheet } from 'react-native';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { RegularP } from '@/ui/text/variants';

/** In the place of times that could not be had: none must not look like "fully booked". */
export const TimesFailed = ({ onRetryPress }: { onRetryPress: () => void }) => (
  <>
    <RegularP align="center">We couldn't load the available times.</RegularP>
    <SecondaryButton title="Try again" onPress={onRetryPress} style={styles.button} />
  </>
);

const styles = StyleSheet.create({
  button: { marginTop: 16 },
});
