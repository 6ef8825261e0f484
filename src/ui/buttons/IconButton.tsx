import type { ComponentProps } from 'react';
import { TouchableOpacity } from 'react-native';

type IconButtonProps = ComponentProps<typeof TouchableOpacity> & { 'aria-label': string };

/** An icon that can be pressed. Nobody could tell it without its name, nor hit it without the room around it. */
export const IconButton = (props: IconButtonProps) => (
  <TouchableOpacity accessibilityRole="button" hitSlop={10} {...props} />
);
