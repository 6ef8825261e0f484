/*
 * Draws twelve months of page views as a line with a point for each month, above the month
 * initials and beside four labelled grid lines. viewsByMonth supplies the numbers, which are
 * scaled to the highest month and to the width of the window. The drawing itself takes no presses:
 * transparent strips laid over the points choose a month, and a press elsewhere on the graph
 * reaches the outer Pressable and clears the choice. Strips, points and the box read the same
 * coordinates, so they move together.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Circle, Line, Polyline, Text as SvgText } from 'react-native-svg';
import { Palette } from '@/palette';
import { Fonts } from '@/ui/text/fonts';
import { RegularS1, SemiBoldS1 } from '@/ui/text/variants';
import { GraphTotal } from './GraphTotal';
import { axisLabel, counted, type MonthViews, MONTHS, viewsByMonth } from './viewsGraph';

const HEIGHT = 200;
const TOP = 12;
/**
 * The height of the zero line. The month initials stand below it, at 192.
 */
const BOTTOM = 172;
const SEGMENTS = 3;
const GREEN = 'rgba(81, 184, 93, 1)';

const LABEL = { fontFamily: Fonts.Regular, fontSize: 12, fill: Palette.mediumGray };

/** The page views of the last twelve months. A point that is pressed tells its month. */
export const GuestViewsGraph = ({ data }: { data: readonly MonthViews[] }) => {
  const [selected, setSelected] = useState<number>();
  // The 64 equals what surrounds the graph on both sides: 16 of page padding, 1 of card border and
  // 15 of card padding, twice. A change to one of those needs a change here.
  const width = useWindowDimensions().width - 64;
  const { total, months } = viewsByMonth(data);
  // The labels of the lines stand there.
  const right = data.some(({ views }) => (views ?? 0) > 10_000) ? 44 : 36;
  // Twelve points have eleven gaps, and 8 units stay free at either end. With a width of 327 and
  // 36 on the right, the step is 25 and the points run from 8 to 283.
  const step = (width - right - 16) / (MONTHS - 1);
  // With fewer views than lines the labels would repeat.
  const highest = Math.max(SEGMENTS, ...months.map(({ views }) => views));

  // Vertical coordinates grow downwards, so larger values get smaller results: 0 lands on 172,
  // half of the highest on 92 and the highest on 12. As highest is at least 3, the division never
  // meets zero.
  const yOf = (value: number) => BOTTOM - (value / highest) * (BOTTOM - TOP);
  // Twelve months in a row have different names, which lets the name serve as the key further
  // down.
  const points = months.map(({ name, views }, index) => ({
    name,
    views,
    x: 8 + index * step,
    y: yOf(views),
  }));
  const point = selected === undefined ? undefined : points[selected];

  return (
    <View>
      <GraphTotal total={total} noun="view" />
      <Pressable accessible={false} focusable={false} onPress={() => setSelected(undefined)}>
        <Svg width={width} height={HEIGHT}>
          {Array.from({ length: SEGMENTS + 1 }, (_, line) => {
            // A highest month of 10 puts the lines at 0, 3.33, 6.67 and 10. Their labels drop the
            // fractions and read 0, 3, 6 and 10.
            const value = (highest / SEGMENTS) * line;
            return [
              <Line
                key={`line ${line}`}
                x1={0}
                x2={width - right}
                y1={yOf(value)}
                y2={yOf(value)}
                stroke={Palette.fogGray}
              />,
              <SvgText key={`label ${line}`} {...LABEL} x={width - right + 6} y={yOf(value) + 4}>
                {axisLabel(value)}
              </SvgText>,
            ];
          })}
          {points.map(({ name, x }) => (
            <SvgText key={name} {...LABEL} x={x} y={HEIGHT - 8} textAnchor="middle">
              {name.charAt(0)}
            </SvgText>
          ))}
          <Polyline
            points={points.map(({ x, y }) => `${x},${y}`).join(' ')}
            fill="none"
            stroke={GREEN}
            strokeWidth={3}
          />
          {points.map(({ name, x, y }) => (
            <Circle key={name} cx={x} cy={y} r={4} fill={GREEN} stroke={GREEN} strokeWidth={2} />
          ))}
        </Svg>
        {points.map(({ name, views, x, y }, index) => (
          <Pressable
            key={name}
            role="button"
            aria-label={`${views} ${counted('view', views)} (${name})`}
            aria-selected={index === selected}
            onPress={() => setSelected(index)}
            style={[styles.point, { left: x - step / 2, top: y - 22, width: step }]}
          />
        ))}
        {point && selected !== undefined && (
          <View style={[styles.box, { top: point.y - 40, left: point.x - (selected < 5 ? 40 : 100) }]}>
            <RegularS1 align="center">
              {`${point.views} ${counted('view', point.views)} `}
              <SemiBoldS1>({point.name})</SemiBoldS1>
            </RegularS1>
          </View>
        )}
      </Pressable>
    </View>
  );
};

/**
 * A strip is 44 high and starts 22 above its point, so the point lies in its middle. The box is
 * 129 wide: from the sixth month on it starts 100 left of its point, which lets the last one end
 * within the graph. It takes no presses and so doesn't block the strips under it.
 */
const styles = StyleSheet.create({
  point: { position: 'absolute', height: 44 },
  box: {
    position: 'absolute',
    width: 129,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Palette.fogGray,
    backgroundColor: Palette.white,
    pointerEvents: 'none',
  },
});
