/*
 * Draws the row of dots for a carousel, with the active one in its own colour. `dotWindow` gives
 * the first dot to show and the scale of each. While `still` is set, the dots in the window are
 * two plain SVG paths; afterwards all dots are views in a row that slides behind a window. Both
 * forms use the same measures, so the dots keep their places when one replaces the other.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Palette } from '@/palette';
import { dotWindow, VISIBLE_DOTS } from './dotWindow';
import { SlidingView } from './SlidingView';

const DOT = 8;
/**
 * A dot and a gap of the same width.
 */
const STEP = 2 * DOT;

interface DotsProps {
  count: number;
  active: number;
  /** Under the pages instead of over them. */
  outside?: boolean;
  /** A drawing until the pages move for the first time: what can slide costs a list of carousels much time. */
  still?: boolean;
}

/**
 * The path of one circle, made of two half arcs, as a path has no circle command. It stays centred
 * in its 8-point cell: scale 0.75 at place 1 has radius 3 and starts at x = 16 + 4 - 3 = 17.
 */
const circle = (scale: number, place: number) => {
  const radius = (scale * DOT) / 2;
  const arc = `a${radius} ${radius} 0 1 0`;
  return `M${place * STEP + DOT / 2 - radius} ${DOT / 2}${arc} ${2 * radius} 0${arc} ${-2 * radius} 0`;
};

export const Dots = ({ count, active, outside, still }: DotsProps) => {
  const { first, scales } = dotWindow(count, active);
  const activeColor = outside ? Palette.primaryGreen500 : Palette.white;
  // `map` passes the index within the slice as the place, so the drawing starts at 0. With 20 dots
  // and number 10 active, `first` is 5 and the active dot is at place 5; the sliding row is moved
  // by -80 instead.
  const circles = scales.slice(first, first + VISIBLE_DOTS).map(circle);
  return (
    <View style={[styles.place, outside ? styles.outside : styles.inside]}>
      {still ? (
        <Svg width={circles.length * STEP} height={DOT}>
          <Path d={circles.join('')} fill={Palette.softGray} />
          <Path d={circles[active - first]} fill={activeColor} />
        </Svg>
      ) : (
        <View style={styles.window}>
          <SlidingView style={[styles.row, styles.sliding, { transform: [{ translateX: -first * STEP }] }]}>
            {scales.map((scale, dot) => (
              <SlidingView
                key={dot}
                style={[
                  styles.dot,
                  styles.scaling,
                  {
                    backgroundColor: dot === active ? activeColor : Palette.softGray,
                    transform: [{ scale }],
                  },
                ]}
              />
            ))}
          </SlidingView>
        </View>
      )}
    </View>
  );
};

/**
 * The window cuts the row off after 11 steps, 176 points. The dots beyond it stay mounted, so they
 * can slide in.
 */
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
