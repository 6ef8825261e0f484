import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { MediumS1 } from '@/ui/text/variants';
import { StyleSheet } from 'react-native';

/** In the place of a price that won't be charged any more. */
export const RenewalOffChip = () => (
  <Row self="center" style={styles.chip}>
    <Icons.InfoCircleIcon size={16} color={Palette.deepGray} />
    <MediumS1>Canceled renewal</MediumS1>
  </Row>
);

const styles = StyleSheet.create({
  chip: {
    gap: 6,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 100,
    backgroundColor: Palette.fogGray,
  },
});
