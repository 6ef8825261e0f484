import { StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { dotWindow, VISIBLE_DOTS } from './dotWindow';
import { SlidingView } from './SlidingView';

const DOT = 8;
const STEP = 2 * DOT;

interface DotsProps {
  count: number;
  active: number;
  /** Under the pages instead of over them. */
  outside?: boolean;
  /** Until the pages have moved for the first time: what can slide costs a list of carousels much time. */
  still?: boolean;
}

export const Dots = ({ count, active, outside, still }: DotsProps) => {
  const Part = still ? View : SlidingView;
  const { first, scales } = dotWindow(count, active);
  const activeColor = outside ? Palette.primaryGreen500 : Palette.white;
  return (
    <View style={[styles.place, outside ? styles.outside : styles.inside]}>
      <View style={styles.window}>
        <Part style={[styles.row, styles.sliding, { transform: [{ translateX: -first * STEP }] }]}>
          {scales.map((scale, dot) => (
            <Part
              key={dot}
              style={[
                styles.dot,
                styles.scaling,
                { backgroundColor: dot === active ? activeColor : Palette.softGray, transform: [{ scale }] },
              ]}
            />
          ))}
        </Part>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
  inside: { bottom: 16 },
  outside: { bottom: 0, height: 24, justifyContent: 'center' },
  window: { maxWidth: VISIBLE_DOTS * STEP, overflow: 'hidden' },
  row: { flexDirection: 'row' },
  dot: { width: DOT, height: DOT, marginRight: DOT, borderRadius: DOT / 2 },
  sliding: { transitionProperty: 'transform', transitionDuration: 100 },
  scaling: { transitionProperty: 'transform', transitionDuration: 200 },
});
