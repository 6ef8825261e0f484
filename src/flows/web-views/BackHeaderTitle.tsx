/*
 * Draws a `HeaderBar` with a back arrow that can be hidden with `show`. The safe-area inset is
 * added to the padding, so the white background reaches up behind the status bar.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { BAR_PADDING, HeaderBar } from './HeaderBar';

interface BackHeaderTitleProps {
  title: string;
  onBackPress: () => void;
  show?: boolean;
}

export const BackHeaderTitle = ({ title, onBackPress, show = true }: BackHeaderTitleProps) => {
  // Called before the early return, because hooks have to run in the same order whether the bar
  // shows or not.
  const { top } = useSafeAreaInsets();
  if (!show) return null;
  return (
    <HeaderBar
      title={title}
      label="Back"
      onPress={onBackPress}
      style={[styles.bar, { paddingTop: BAR_PADDING + top }]}
    >
      <Icons.ArrowBackIcon color={Palette.darkGray} />
    </HeaderBar>
  );
};

const styles = StyleSheet.create({ bar: { zIndex: 2, backgroundColor: Palette.white } });
