/*
 * Renders icons and compares the view box, size and colours of the native drawing with a table,
 * first with the icon's defaults and then with size 32 and red. That shows which icons follow
 * these properties and which ignore them. A last test covers the lookup of amenity icons by name.
 */
import { render } from '@testing-library/react-native';
import { processColor } from 'react-native';
import { Palette } from '@/palette';
import { AmenityIcons, amenityIcon } from './AmenityIcons';
import { Icons } from './Icons';
import type { Icon, IconProps } from './standardIcon';

/**
 * The part of the rendered tree that the colours are read from; a plain fill has its colour as a
 * number in `payload`.
 */
type Node = {
  type: string;
  props: { fill?: { payload?: number }; gradient?: number[] };
  children: Node[] | null;
};

type Drawing = Node & {
  props: Record<'bbWidth' | 'bbHeight' | 'minX' | 'minY' | 'vbWidth' | 'vbHeight', number>;
};

/**
 * Lists the colours from the outside in and in drawing order. A gradient is a flat list of offset
 * and colour in turn, so the odd places are the colours: [0, a, 0.5, b] gives [a, b]. The fill of
 * a group is left out because it paints nothing itself, and a fill without a payload adds nothing.
 */
const colorsOf = ({ type, props, children }: Node): number[] => {
  const stops = props.gradient?.filter((_, index) => index % 2) ?? [];
  const fill = type === 'RNSVGGroup' ? undefined : props.fill?.payload;
  return [...stops, ...(fill === undefined ? [] : [fill]), ...(children ?? []).flatMap(colorsOf)];
};

/**
 * `>>> 0` turns a signed colour number into the unsigned one, so -1 becomes 4294967295, opaque
 * white.
 */
const draw = (AnyIcon: Icon, props: IconProps = {}) => {
  const svg = render(<AnyIcon {...props} />).toJSON() as unknown as Drawing;
  const { bbWidth, bbHeight, minX, minY, vbWidth, vbHeight } = svg.props;
  return {
    viewBox: `${minX} ${minY} ${vbWidth} ${vbHeight}`,
    size: `${bbWidth} x ${bbHeight}`,
    colors: colorsOf(svg).map((color) => color >>> 0),
  };
};

const { darkGray, deepGray, lightGray, mediumGray, primaryGreen500, secondaryBlue500, showWhite } = Palette;
/**
 * Expected in both cases, as the pin takes neither size nor colour.
 */
const pin = [primaryGreen500, 'white'];
/**
 * Four stops, because each colour has one at its end of the star and one in the middle.
 */
const halfStar = ['#F2C94C', '#F2C94C', lightGray, lightGray];

// Its own size and colours, then those it has where a component asks every icon for 32 and red.
test.each<[keyof typeof Icons, string, string, string[], string, string[]]>([
  ['ChevronLeftIcon', '0 0 24 24', '24 x 24', [darkGray], '32 x 32', ['red']],
  ['CloseOutlineIcon', '0 0 16 16', '10 x 10', [deepGray], '32 x 32', ['red']],
  ['FlashIcon', '-4 0 20 20', '20 x 20', [darkGray], '32 x 32', ['red']],
  ['FunnelOutlineIcon', '0 0 20 20', '20 x 20', ['white', mediumGray], '32 x 32', ['white', 'red']],
  ['IosCirclePinIcon', '0 0 60 78', '60 x 78', pin, '60 x 78', pin],
  ['LikeOutlineIcon', '0 0 24 24', '12 x 12', ['white', deepGray], '32 x 32', ['white', 'red']],
  ['PartiallyFenceIcon', '0 0 24 24', '24 x 24', ['#484848', showWhite], '32 x 32', ['#484848', showWhite]],
  ['RoamcardIcon', '0 0 24 24', '24 x 24', [primaryGreen500, 'white'], '32 x 32', ['red', 'white']],
  ['SecurityOutlineIcon', '0 0 24 24', '20 x 20', [mediumGray], '20 x 20', ['red']],
  ['StarHalfIcon', '0 0 16 16', '16 x 16', halfStar, '32 x 32', halfStar],
  ['WavingHandIcon', '0 0 30 32', '30 x 32', [secondaryBlue500], '30 x 32', ['red']],
])('draws %s', (name, viewBox, ownSize, ownColors, size, colors) => {
  // The cast lets each icon get `size` and `color`, even those whose own properties lack them.
  const icon = Icons[name] as Icon;
  const codes = (names: string[]) => names.map((color) => processColor(color));
  expect(draw(icon)).toEqual({ viewBox, size: ownSize, colors: codes(ownColors) });
  expect(draw(icon, { size: 32, color: 'red' })).toEqual({ viewBox, size, colors: codes(colors) });
});

test('finds an amenity icon by its exact name only', () => {
  expect(amenityIcon('Trail')).toBe(AmenityIcons.Trail);
  // The last two names exist on every plain object through its prototype, so a lookup without
  // `Object.hasOwn` would find something for them.
  for (const name of ['trail', 'Trail ', 'TrailIcon', '', 'constructor', '__proto__']) {
    expect(amenityIcon(name)).toBeUndefined();
  }
});
