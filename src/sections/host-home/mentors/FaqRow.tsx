/*
 * Draws a divider and a row that opens the article on host mentors through openOutside. The press
 * handler sits on the row, so the icon, the label and the chevron all react.
 */
import { StyleSheet } from 'react-native';
import { HOST_MENTOR } from '@/data/client/externalPages';
import { openOutside } from '@/data/device/openOutside';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Divider } from '@/ui/layout/Divider';
import { Row } from '@/ui/layout/Row';
import { MediumP } from '@/ui/text/variants';

/** Leads to the help centre's article on host mentors. */
export const FaqRow = () => (
  <>
    <Divider />
    <Row self="stretch" onPress={() => openOutside(HOST_MENTOR)} style={styles.row}>
      <Icons.QuestionOutlineIcon size={20} color={Palette.deepGray} />
      <MediumP flex={1}>FAQ</MediumP>
      <Icons.ChevronRightIcon size={24} color={Palette.lightGray} />
    </Row>
  </>
);

/**
 * The vertical padding is inside the pressable row and so enlarges the area to touch.
 */
const styles = StyleSheet.create({ row: { gap: 16, paddingVertical: 16 } });
