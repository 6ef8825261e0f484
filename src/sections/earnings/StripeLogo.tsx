/*
 * Shows the bundled Stripe logo, scaled to fit 150 by 34 without distortion and labelled for
 * screen readers.
 */
import { Image, type ImageRequireSource, StyleSheet } from 'react-native';

const STRIPE: ImageRequireSource = require('../../../assets/host-cards/stripe.png');

export const StripeLogo = () => (
  <Image accessibilityLabel="Stripe" source={STRIPE} resizeMode="contain" style={styles.logo} />
);

const styles = StyleSheet.create({ logo: { width: 150, height: 34 } });
