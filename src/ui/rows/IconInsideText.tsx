/*
 * Nests the icon and both texts in one paragraph, so that they wrap together as running text and
 * not as columns.
 */
import type { StyleProp, TextStyle } from 'react-native';
import type { Icon as IconToDraw } from '@/icons/standardIcon';
import type { ColorName } from '../styles/colors';
import { RegularP, SemiBoldP } from '../text/variants';

interface IconInsideTextProps {
  boldText: string;
  /**
   * Follows the bold text directly: a space between the two must be part of one of them.
   */
  regularText: string;
  boldColor?: ColorName;
  Icon: IconToDraw;
  style?: StyleProp<TextStyle>;
  show?: boolean;
}

/** One paragraph that begins with an icon and a bold text. */
export const IconInsideText = ({
  boldText,
  regularText,
  boldColor,
  Icon,
  style,
  show = true,
}: IconInsideTextProps) =>
  show && (
    <RegularP style={style}>
      <Icon />
      <SemiBoldP color={boldColor}>{boldText}</SemiBoldP>
      {regularText}
    </RegularP>
  );
