/*
 * Draws a pressable title row with a chevron, between two dividers that lie outside the press
 * area.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Divider } from '../layout/Divider';
import { Row } from '../layout/Row';
import { SemiBoldM1 } from '../text/variants';

interface RowTitleChevronProps {
  title: string;
  onPress: () => void;
  /**
   * Both lines are on by default: of two such rows in succession, one must drop its line, or two
   * dividers meet.
   */
  borderTop?: boolean;
  borderBottom?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const RowTitleChevron = ({
  title,
  onPress,
  borderTop = true,
  borderBottom = true,
  style,
}: RowTitleChevronProps) => (
  <>
    {borderTop && <Divider />}
    <Row self="stretch" onPress={onPress} style={[{ paddingVertical: 24 }, style]}>
      <SemiBoldM1 flex={1}>{title}</SemiBoldM1>
      <Icons.ChevronRightIcon size={24} color={Palette.softGray} />
    </Row>
    {borderBottom && <Divider />}
  </>
);
