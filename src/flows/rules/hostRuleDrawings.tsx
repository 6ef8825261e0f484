/*
 * Builds the icons of the host rules as vector drawings on a 24 by 24 grid. `drawing` runs once
 * for each icon at module load and returns a memoized component without props, so a parent's
 * render does not redraw it. A colour is the key of its area and can occur once in a drawing;
 * shapes of one colour therefore share a path.
 */
import { memo } from 'react';
import Svg, { Path } from 'react-native-svg';

/** Areas by their colour, painted in their order, under one line of width 1. */
const drawing = (areas: Record<string, string>, outline: string, outlineColor = '#191919') =>
  memo(() => (
    <Svg width={24} height={24} viewBox="0 0 24 24">
      {Object.entries(areas).map(([color, area]) => (
        <Path key={color} d={area} fill={color} />
      ))}
      <Path
        d={outline}
        fill="none"
        stroke={outlineColor}
        strokeWidth={1}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  ));

/**
 * Two halves that meet at x = 12 and do not overlap, so their order does not matter here.
 */
export const ShieldWarning = drawing(
  {
    '#FFEF5E': 'M12 1.5v21c5.5-2 9-5.9 9-11.3V4.5c-3.3-.2-6.2-1.2-9-3Z',
    '#FFF9BF': 'M12 1.5v21c-5.5-2-9-5.9-9-11.3V4.5c3.3-.2 6.2-1.2 9-3Z',
  },
  'M12 1.5c2.8 1.8 5.7 2.8 9 3v6.7c0 5.4-3.5 9.3-9 11.3-5.5-2-9-5.9-9-11.3V4.5c3.3-.2 6.2-1.2 9-3ZM12 7v6.5' +
    'M11.6 16.8a.4.4 0 1 0 .8 0 .4.4 0 1 0-.8 0Z',
);

/**
 * Order matters: the pale segment lies on the blue disc, the head on both, and the red badge comes
 * last. The outline's large arc stops short at the lower right to leave room for the badge.
 */
export const NoDog = drawing(
  {
    '#66E1FF': 'M20.5 10.5a10 10 0 1 1-20 0 10 10 0 0 1 20 0Z',
    '#C2F3FF': 'M17.6 3.4A10 10 0 0 0 3.4 17.6Z',
    '#FFDDA1': 'M6.5 5.8h7c.7 1.7 1 3.4 1 5 0 3-1.7 5-4.5 5s-4.5-2-4.5-5c0-1.6.3-3.3 1-5Z',
    '#FFBC44':
      'M6.5 5.8c-2-1-4 .2-4 2.5v3c0 1.3 2 1.3 3 0 0-2 .3-3.8 1-5.5ZM13.5 5.8c2-1 4 .2 4 2.5v3c0 1.3-2 1.3-3 0 0-2-.3-3.8-1-5.5Z',
    '#FF808C': 'M23.5 18a5.5 5.5 0 1 1-11 0 5.5 5.5 0 0 1 11 0Z',
  },
  'M20.2 13A10 10 0 1 0 13 20.2' +
    'M6.5 5.8h7c.7 1.7 1 3.4 1 5 0 3-1.7 5-4.5 5s-4.5-2-4.5-5c0-1.6.3-3.3 1-5Z' +
    'M6.5 5.8c-2-1-4 .2-4 2.5v3c0 1.3 2 1.3 3 0M13.5 5.8c2-1 4 .2 4 2.5v3c0 1.3-2 1.3-3 0' +
    'M8.2 9.3v.3M11.8 9.3v.3M9.3 12.3h1.4' +
    'M23.5 18a5.5 5.5 0 1 1-11 0 5.5 5.5 0 0 1 11 0ZM14.8 16.8h6.4v2.4h-6.4Z',
);

/**
 * White holds the left wall and both heads in one path. It must follow the grey right wall, which
 * would otherwise hide the right head.
 */
export const PeopleHome = drawing(
  {
    '#E3E3E3': 'M12 3l8 6.5v13h-8Z',
    white: 'M12 3v19.5H4v-13ZM11 13a2 2 0 1 1-4 0 2 2 0 0 1 4 0ZM17 13a2 2 0 1 1-4 0 2 2 0 0 1 4 0Z',
    '#B2B2B2': 'M6 22.5v-3a3 3 0 0 1 6 0 3 3 0 0 1 6 0v3Z',
    '#FF808C': 'M12 1.5 1.5 10 3 12l9-7.3L21 12l1.5-2Z',
  },
  'M12 1.5 1.5 10 3 12l9-7.3L21 12l1.5-2ZM4 11.5v11h16v-11' +
    'M11 13a2 2 0 1 1-4 0 2 2 0 0 1 4 0ZM17 13a2 2 0 1 1-4 0 2 2 0 0 1 4 0Z' +
    'M6 22.5v-3a3 3 0 0 1 6 0v3M12 19.5a3 3 0 0 1 6 0v3',
);

/**
 * The only drawing here that passes its own outline colour, black in place of the default.
 */
export const Clean = drawing(
  {
    '#EAEAEA': 'M12.5 9.5l8-8 2 2-8 8ZM9.5 8.5l6 6-1.7 1.7-6-6Z',
    '#D6FFDA': 'M7.8 10.2l6 6c-.8 3.3-3 5.5-6.3 6.3l-6-6c.8-3.3 3-5.5 6.3-6.3Z',
  },
  'M12.5 9.5l8-8 2 2-8 8M9.5 8.5l6 6-1.7 1.7-6-6ZM7.8 10.2c-3.3.8-5.5 3-6.3 6.3l6 6c3.3-.8 5.5-3 6.3-6.3' +
    'M3.5 18.5l3-2.5M5.5 20.5l3-2.5M5 2v4M3 4h4M19.5 16v4M17.5 18h4',
  'black',
);

/**
 * The paler area covers the upper left of the body, so it must be painted after the full yellow
 * rectangle.
 */
export const Locker = drawing(
  {
    '#B2B2B2': 'M5.5 10.5V7a5.5 5.5 0 0 1 10.8-1.5l-2.4.7A3 3 0 0 0 8 7v3.5Z',
    '#FFEF5E': 'M4 10.5h16v12H4Z',
    '#FFF9BF': 'M4 10.5h16l-12 12H4Z',
  },
  'M5.5 10.5V7a5.5 5.5 0 0 1 10.8-1.5l-2.4.7A3 3 0 0 0 8 7v3.5' +
    'M4.5 10.5h15a1 1 0 0 1 1 1v10a1 1 0 0 1-1 1h-15a1 1 0 0 1-1-1v-10a1 1 0 0 1 1-1Z' +
    'M12 17v2.5M13.5 15.5a1.5 1.5 0 1 1-3 0 1.5 1.5 0 0 1 3 0Z',
);
