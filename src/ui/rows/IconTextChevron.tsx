/*
 * Draws a pressable menu row: an icon with a title, and a chevron that the title's flexible width
 * pushes to the far end.
 */
import type { ReactNode } from 'react';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Divider } from '../layout/Divider';
import { Row } from '../layout/Row';
import type { ColorName } from '../styles/colors';
import { IconTextLine } from './IconTextLine';

interface IconTextChevronProps {
  icon: ReactNode;
  title: string;
  onPress: () => void;
  textColor?: ColorName;
  /**
   * The line comes after the row and outside it, so it takes no part in the press.
   */
  showBorder?: boolean;
}

export const IconTextChevron = ({
  icon,
  title,
  onPress,
  textColor,
  showBorder = false,
}: IconTextChevronProps) => (
  <>
    <Row self="stretch" onPress={onPress} style={{ paddingVertical: 16 }}>
      <IconTextLine icon={icon} title={title} textColor={textColor} />
      <Icons.ChevronRightIcon color={Palette.lightGray} />
    </Row>
    {showBorder && <Divider />}
  </>
);
