import { type ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { SecondaryButton } from './SecondaryButton';

interface WideButtonProps extends ComponentProps<typeof SecondaryButton> {
  /** Only its title shows: for the way out below a main action. */
  borderless?: boolean;
}

/** An outlined button as wide as what it stands in. */
export const WideButton = ({ size = 'large', borderless, style, ...rest }: WideButtonProps) => (
  <SecondaryButton {...rest} size={size} style={[styles.wide, borderless && styles.borderless, style]} />
);

const styles = StyleSheet.create({
  wide: { alignSelf: 'stretch' },
  borderless: { borderWidth: 0 },
});
