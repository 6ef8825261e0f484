/*
 * Draws the common layout of the price sheets, along with the row and the note that they share. A
 * breakdown arrives with its texts ready: its parts come first, then a divider and the total in
 * semibold. Children follow below a second divider, which is left out without them.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Divider } from '@/ui/layout/Divider';
import { Row } from '@/ui/layout/Row';
import { CommonModal, ModalBody } from '@/ui/sheet/CommonModal';
import { RegularP, RegularS1, SemiBoldP, SemiBoldS1 } from '@/ui/text/variants';
import type { Breakdown, PriceLine } from './breakdowns';

/**
 * Exported so that a sheet can add rows of its own among the children, in a smaller variant.
 */
export const PriceRow = ({ label, amount, Text }: PriceLine & { Text: typeof RegularP }) => (
  <Row self="stretch" items="flex-start" content="space-between" style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text align="right" style={styles.amount}>
      {amount}
    </Text>
  </Row>
);

export const DogPriceNote = () => (
  <RegularS1>
    <SemiBoldS1>Note:</SemiBoldS1> All dogs after the first dog are 50% off; 30 min bookings are 75% of the 1
    hour price.
  </RegularS1>
);

interface PriceSheetProps extends PropsWithChildren {
  title: string;
  /**
   * Counts as true when left out, which suits a sheet that is rendered just while it has a record.
   */
  present?: boolean;
  onClose: () => void;
  /**
   * The total is shown as given and not added up from the parts here.
   */
  breakdown: Breakdown;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The parts of a price, their sum, and below them the small print. */
export const PriceSheet = ({
  title,
  present = true,
  onClose,
  breakdown,
  containerStyle,
  children,
}: PriceSheetProps) => (
  <CommonModal title={title} present={present} onClose={onClose} containerStyle={containerStyle}>
    <ModalBody>
      <View style={styles.rows}>
        {breakdown.parts.map((part, index) => (
          <PriceRow key={index} {...part} Text={RegularP} />
        ))}
        <Divider />
        <PriceRow {...breakdown.total} Text={SemiBoldP} />
        {children && <Divider />}
        {children}
      </View>
    </ModalBody>
  </CommonModal>
);

const styles = StyleSheet.create({
  row: { gap: 16 },
  label: { flexShrink: 1 },
  amount: { flexShrink: 0 },
  rows: { gap: 8 },
});
