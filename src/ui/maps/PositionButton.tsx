/*
 * A press asks for the device's position and passes it to `onPosition`, or shows an alert when it
 * can't be had. The callback goes through a ref that is filled while the button is mounted, and
 * both outcomes look there first.
 */
import { useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { getCurrentUserPosition, unavailablePositionAlert } from '@/data/device/position';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconButton } from '../buttons/IconButton';
import type { MapPoint } from '@/platform/maps/types';
import { shadowStyle } from '../styles/shadows';

interface PositionButtonProps {
  onPosition: (position: MapPoint) => void;
  style?: StyleProp<ViewStyle>;
}

/** Finds the device. An answer that comes when the button is gone has no effect. */
export const PositionButton = ({ onPosition, style }: PositionButtonProps) => {
  // Read when the answer arrives, not when the button is pressed, so a caller that has rendered
  // again in between gets it in its newest callback.
  const report = useRef<PositionButtonProps['onPosition']>(undefined);
  useEffect(() => {
    report.current = onPosition;
    return () => {
      // On a change of callback the effect fills it again right away; after unmounting it stays
      // empty, which silences the answer and the alert.
      report.current = undefined;
    };
  }, [onPosition]);

  const find = () => {
    getCurrentUserPosition().then(
      (position) => report.current?.(position),
      () => report.current && unavailablePositionAlert(),
    );
  };

  return (
    <IconButton aria-label="My position" hitSlop={6} onPress={find} style={[styles.button, style]}>
      <Icons.PositionOutlineIcon />
    </IconButton>
  );
};

const styles = StyleSheet.create({
  button: {
    ...shadowStyle,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 6,
    backgroundColor: Palette.showWhite,
  },
});
