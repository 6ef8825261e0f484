import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { type ColorName, colorOf } from '../styles/colors';

interface TooltipArrowBorderedProps {
  /** The side of the tooltip where the arrow stands; one without an arrow draws nothing. */
  place: 'left' | 'right' | 'top' | 'bottom';
  backgroundColor?: ColorName;
  borderColor?: ColorName;
}

const arrows: Record<string, { width: number; height: number; path: string }> = {
  left: { width: 8, height: 16, path: 'M8 0 0 8l8 8Z' },
  right: { width: 10, height: 20, path: 'M0 0 10 10 0 20Z' },
  top: { width: 20, height: 10, path: 'M0 10 10 0 20 10Z' },
};

/** Two triangles, the upper one further inside, so that an edge of the lower one stays in sight. */
export const TooltipArrowBordered = ({
  place,
  backgroundColor = 'white',
  borderColor = 'showWhite',
}: TooltipArrowBorderedProps) => {
  const arrow = arrows[place];
  if (!arrow) return null;
  const { path, ...size } = arrow;
  const triangle = (color: ColorName, inset: number) => (
    <Svg {...size} style={[styles.triangle, { [place]: inset }]}>
      <Path d={path} fill={colorOf(color)} />
    </Svg>
  );
  return (
    <>
      {triangle(borderColor, 2)}
      {triangle(backgroundColor, 3.5)}
    </>
  );
};

const styles = StyleSheet.create({ triangle: { position: 'absolute', top: 16 } });
