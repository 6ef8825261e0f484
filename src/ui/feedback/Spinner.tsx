/*
 * Shows the platform's activity indicator, or nothing when `show` is false; its label "Loading" is
 * what screen readers announce.
 */
import { ActivityIndicator } from 'react-native';
import { Palette } from '@/palette';

interface SpinnerProps {
  size?: 'small' | 'large';
  show?: boolean;
}

export const Spinner = ({ size = 'large', show = true }: SpinnerProps) =>
  show ? (
    <ActivityIndicator accessibilityLabel="Loading" size={size} color={Palette.primaryGreen500} />
  ) : null;
