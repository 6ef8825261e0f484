import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Divider } from '@/ui/layout/Divider';
import { CommonModal, ModalBody } from '@/ui/sheet/CommonModal';
import { RegularP, SemiBoldP } from '@/ui/text/variants';
import type { Breakdown } from './breakdowns';
import { PriceRow } from './PriceRow';

interface PriceSheetProps extends PropsWithChildren {
  title: string;
  present?: boolean;
  onClose: () => void;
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
  rows: { gap: 8 },
});
