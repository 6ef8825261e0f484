import type { StackHeaderProps } from '@react-navigation/stack';
import type { PropsWithChildren } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Palette } from '@/palette';
import { headerShadowStyle } from '@/ui/styles/shadows';

export interface CommonHeaderProps extends StackHeaderProps {
  style?: StyleProp<ViewStyle>;
}

/** A browser would still give the focus to what lies under the viewer of photos. */
const COVERED = { inert: true };

/** The bar under all stack headers. It comes with its screen and goes when the next one covers it. */
export const CommonHeader = ({
  progress: { current, next },
  style,
  children,
}: PropsWithChildren<CommonHeaderProps>) => {
  const { top } = useSafeAreaInsets();
  const opacity = (next ? Animated.add(current, next) : current).interpolate({
    inputRange: [0, 1, 2],
    outputRange: [0, 1, 0],
  });
  return (
    <Animated.View
      {...(next && COVERED)}
      style={[styles.bar, { height: 56 + top, paddingTop: 8 + top, opacity }, style]}
    >
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    paddingRight: 16,
    paddingBottom: 8,
    backgroundColor: Palette.white,
    ...headerShadowStyle,
  },
});
