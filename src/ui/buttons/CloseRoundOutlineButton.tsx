import { StyleSheet } from 'react-native';
import { Palette } from '@/palette';
import { type CloseButtonProps, CloseOutlineButton } from './CloseOutlineButton';

interface CloseRoundOutlineButtonProps extends CloseButtonProps {
  size?: number;
}

/** A thin cross on a white circle that lies over other content, where its caller's `style` puts it. */
export const CloseRoundOutlineButton = ({ style, size = 32, ...rest }: CloseRoundOutlineButtonProps) => (
  <CloseOutlineButton
    {...rest}
    style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }, style]}
  />
);

const styles = StyleSheet.create({
  circle: {
    position: 'absolute',
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Palette.softGray,
    backgroundColor: Palette.white,
  },
});
