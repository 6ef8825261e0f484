/*
 * Draws a round face in one of three moods, where just the mouth's path and the fill colour vary.
 */
import Svg, { Circle, Path } from 'react-native-svg';

/**
 * SVG's y grows downwards: the curve from 28 towards 20 peaks at 24 and frowns, the one from 23
 * towards 33 dips to 28 and smiles.
 */
const MOUTHS = {
  DISSATISFIED: 'M13 28 Q20 20 27 28',
  NEUTRAL: 'M13 26 H27',
  SATISFIED: 'M12 23 Q20 33 28 23',
};

interface FaceProps {
  mood: keyof typeof MOUTHS;
  color: string;
}

export const Face = ({ mood, color }: FaceProps) => (
  <Svg width={40} height={40} viewBox="0 0 40 40">
    <Circle cx={20} cy={20} r={18} fill={color} />
    <Circle cx={14} cy={16} r={2.5} fill="white" />
    <Circle cx={26} cy={16} r={2.5} fill="white" />
    <Path d={MOUTHS[mood]} fill="none" stroke="white" strokeWidth={2.5} strokeLinecap="round" />
  </Svg>
);
