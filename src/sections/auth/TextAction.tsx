/*
 * Sets a gray text and a pressable green one side by side in a centered row. Only the green part
 * reacts, and `hitSlop` widens its target by 16 on each side.
 */
import { Row } from '@/ui/layout/Row';
import type { Margin } from '@/ui/styles/margins';
import { RegularP, SemiBoldP } from '@/ui/text/variants';

interface TextActionProps {
  /**
   * Needs no space at its end; one is added when it is drawn.
   */
  text: string;
  actionText: string;
  onPress: () => void;
  margin?: Margin;
  testID?: string;
}

/** A line that ends in something to press. */
export const TextAction = ({ text, actionText, onPress, margin, testID }: TextActionProps) => (
  <Row self="center" margin={margin}>
    <RegularP color="mediumGray">{text} </RegularP>
    <Row onPress={onPress} hitSlop={16} testID={testID}>
      <SemiBoldP color="primaryGreen500">{actionText}</SemiBoldP>
    </Row>
  </Row>
);
