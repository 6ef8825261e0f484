import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type ColorName, colorOf } from '../styles/colors';

interface DashedTextProps {
  children: ReactNode;
  dashColor?: ColorName;
  style?: StyleProp<ViewStyle>;
}

/** Its content over a dashed line. Borders of one side can't be dashed on phones, so the dashes are boxes. */
export const DashedText = ({ children, dashColor = 'deepGray', style }: DashedTextProps) => {
  const [width, setWidth] = useState(0);
  const dashes = Math.floor(width / 5) + 1;
  return (
    <View style={[styles.box, style]} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {children}
      <View style={styles.line}>
        {Array.from({ length: dashes }, (_, index) => (
          <View key={index} style={[styles.dash, { backgroundColor: colorOf(dashColor) }]} />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { paddingBottom: 1 },
  // Takes no part in the width, or a text that gets shorter would keep its old line.
  line: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    gap: 2,
    overflow: 'hidden',
  },
  dash: { width: 3, height: 1 },
});
