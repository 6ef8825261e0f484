import { StyleSheet, TouchableOpacity } from 'react-native';
import { Palette } from '@/palette';
import { BackButton } from '@/ui/buttons/BackButton';
import { Row } from '@/ui/layout/Row';
import { MediumP } from '@/ui/text/variants';

export interface HeaderControlsProps {
  onBackPress: () => void;
  /** Lets the guest go on without a membership. */
  skip?: { text: string; onPress: () => void };
}

/** Back and skip, at the top of a membership page. */
export const HeaderControls = ({ onBackPress, skip }: HeaderControlsProps) => (
  <Row self="stretch" content="space-between" style={styles.row}>
    <BackButton color={Palette.darkGray} onPress={onBackPress} />
    {skip && (
      <TouchableOpacity accessibilityRole="button" hitSlop={10} onPress={skip.onPress}>
        <MediumP color="deepGray">{skip.text}</MediumP>
      </TouchableOpacity>
    )}
  </Row>
);

const styles = StyleSheet.create({
  row: { minHeight: 24, marginBottom: 8 },
});
