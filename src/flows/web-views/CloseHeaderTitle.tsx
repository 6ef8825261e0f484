/*
 * Draws a `HeaderBar` with a closing cross, below the safe area. The inset is a margin, so it
 * stays unpainted, and the caller's `style` comes last and can override it.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icons } from '@/icons/Icons';
import { HeaderBar } from './HeaderBar';

interface CloseHeaderTitleProps {
  title: string;
  onClosePress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const CloseHeaderTitle = ({ title, onClosePress, style }: CloseHeaderTitleProps) => {
  const { top } = useSafeAreaInsets();
  return (
    <HeaderBar title={title} label="Close" onPress={onClosePress} style={[{ marginTop: top }, style]}>
      <Icons.CloseIcon size={24} />
    </HeaderBar>
  );
};
