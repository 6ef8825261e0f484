/*
 * Renders a title, a question mark and an amount in one pressable row, with reductions shown in
 * green behind a minus sign.
 */
import { StyleSheet } from 'react-native';
import { inCredits } from '@/data/rules/money';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { MediumP } from '@/ui/text/variants';

interface PriceLineProps {
  title: string;
  /**
   * Given as a positive number for reductions too, since the minus sign is added when the amount
   * is drawn.
   */
  credits: number;
  /** Taken off the price. */
  isReduction?: boolean;
  /**
   * Stops the press on the whole row, which is the one touch target here.
   */
  disabled: boolean;
  onPress: () => void;
}

/** A sum of credits that explains itself when it is pressed. */
export const PriceLine = ({ title, credits, isReduction = false, disabled, onPress }: PriceLineProps) => {
  const amount = inCredits(credits);
  return (
    <Row self="stretch" hitSlop={8} disabled={disabled} onPress={onPress} style={styles.line}>
      <MediumP>{title}</MediumP>
      <Icons.QuestionMarkIcon size={20} color={Palette.secondaryBlue500} />
      <MediumP flex={1} align="right" color={isReduction ? 'primaryGreen500' : undefined}>
        {isReduction ? `-${amount}` : amount}
      </MediumP>
    </Row>
  );
};

const styles = StyleSheet.create({
  line: { gap: 8 },
});
