import { type FunctionComponent, memo } from 'react';
import Svg, { Path } from 'react-native-svg';
import { Palette } from '@/palette';

export type IconProps = { size?: number; color?: string };

/** The type for a property that takes an icon to draw. */
export type Icon = FunctionComponent<IconProps>;

/** What an icon draws, and how it looks where its caller says nothing. */
export type Artwork = { path: string; viewBox?: string; size?: number; color?: string };

const standardIcon = (name: string, artwork: Artwork): Icon => {
  const { path, viewBox = '0 0 24 24', size: ownSize = 24, color: ownColor = Palette.deepGray } = artwork;
  const Drawing = ({ size = ownSize, color = ownColor }: IconProps) => (
    <Svg width={size} height={size} viewBox={viewBox}>
      <Path d={path} fill={color} />
    </Svg>
  );
  Drawing.displayName = name;
  return memo(Drawing);
};

export const standardIcons = <Table extends Record<string, Artwork>>(table: Table) =>
  Object.fromEntries(Object.entries(table).map(([name, artwork]) => [name, standardIcon(name, artwork)])) as {
    [Name in keyof Table]: Icon;
  };
