/*
 * Draws the guest sources as a pie with their total above and a legend below. The counts go
 * through pieSlices, which turns them into fractions of a full turn, and onCircle and slicePath
 * turn those into coordinates around the middle of the drawing. Slices, counts and legend rows
 * share the index of their entry in data, which also picks the colour. The one piece of state is
 * the index of the pressed slice: it pushes that slice outwards and fills the box in the middle.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path, Text as SvgText } from 'react-native-svg';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { DashedText } from '@/ui/marks/DashedText';
import { Fonts } from '@/ui/text/fonts';
import { RegularS1, SemiBoldS1 } from '@/ui/text/variants';
import { GraphTotal } from './GraphTotal';
import { onCircle, pieSlices, sliceColor, slicePath } from './pieSlices';
import { counted } from './viewsGraph';

interface GuestSource {
  source?: string | null;
  count?: number | null;
}

/**
 * The viewBox puts the origin in the middle, so 155.5 units lie on each side of it.
 */
const SIZE = 311;
/**
 * Leaves 25.5 units around the pie, enough for a chosen slice that moves out by 10 and for half of
 * its stroke.
 */
const RADIUS = 130;

/** Where guests first heard of Fennock. A slice that is pressed tells what it stands for. */
export const GuestSourcesPie = ({ data }: { data: readonly GuestSource[] }) => {
  const [selected, setSelected] = useState<number>();
  // A missing count weighs nothing. Its slice begins where it ends and isn't drawn, while its
  // legend row stays and shows 0.
  const counts = data.map(({ count }) => count ?? 0);
  // Counts of 3 and 1 give a total of 4 and slices from 0 to 0.75 and from 0.75 to 1.
  const { total, slices } = pieSlices(counts);
  // Makes a press handler rather than choosing at once. Without an index it clears the choice, as
  // the white circles in the middle do, and so does a second press on the chosen slice.
  const choose = (index?: number) => () => setSelected(index);
  // Compared with undefined because 0 is a valid choice, the first slice.
  const chosen = selected === undefined ? undefined : data[selected];

  return (
    <View>
      <GraphTotal total={total} noun="guest" />
      <View aria-hidden style={styles.pie}>
        <Svg width={SIZE} height={SIZE} viewBox={`${-SIZE / 2} ${-SIZE / 2} ${SIZE} ${SIZE}`}>
          {slices.map(({ from, to }, index) => {
            const middle = (from + to) / 2;
            // The slice moves along its own middle line. One from 0 to 0.5 has its middle at 0.25,
            // a quarter turn clockwise from the top, so it moves 10 to the right.
            const moved = onCircle(middle, index === selected ? 10 : 0);
            // At 97.5 from the origin the number stays clear of the white circles, the larger of
            // which reaches 65.
            const label = onCircle(middle, RADIUS * 0.75);
            return (
              to > from && (
                <G
                  key={data[index]?.source ?? index}
                  transform={`translate(${moved.x} ${moved.y})`}
                  onPress={choose(index === selected ? undefined : index)}
                >
                  <Path
                    d={slicePath(from, to, RADIUS)}
                    fill={sliceColor(index)}
                    stroke={Palette.white}
                    strokeWidth={slices.length > 1 ? 4 : 0}
                  />
                  <SvgText
                    x={label.x}
                    y={label.y + 5}
                    textAnchor="middle"
                    fontFamily={Fonts.Medium}
                    fontSize={14}
                    fill={Palette.white}
                  >
                    {counts[index]}
                  </SvgText>
                </G>
              )
            );
          })}
          <Circle r={RADIUS * 0.5} fill={Palette.white} fillOpacity={0.4} onPress={choose()} />
          <Circle r={RADIUS * 0.45} fill={Palette.white} onPress={choose()} />
        </Svg>
        {chosen && (
          <View style={styles.middle}>
            <View style={styles.box}>
              <RegularS1 align="center">{`${chosen.count ?? 0} ${counted('guest', chosen.count ?? 0)}`}</RegularS1>
              <SemiBoldS1 align="center">({chosen.source})</SemiBoldS1>
            </View>
          </View>
        )}
      </View>
      {data.map(({ source }, index) => (
        <DashedText key={source ?? index} dashColor="softGray" style={styles.legend}>
          <Row self="stretch" style={styles.row}>
            <View style={[styles.dot, { backgroundColor: sliceColor(index) }]} />
            <RegularS1 flex={1}>{source}</RegularS1>
            <SemiBoldS1>{counts[index]}</SemiBoldS1>
          </Row>
        </DashedText>
      ))}
    </View>
  );
};

/**
 * The layer named middle covers the whole drawing but takes no presses, so the slices and circles
 * beneath it still react while the box is shown.
 */
const styles = StyleSheet.create({
  pie: { alignSelf: 'center', height: SIZE },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  box: {
    maxWidth: 180,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Palette.fogGray,
    backgroundColor: Palette.white,
  },
  legend: { marginBottom: 8 },
  row: { gap: 8, paddingVertical: 4 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
