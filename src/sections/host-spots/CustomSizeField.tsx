/*
 * Draws a numeric field for a size in acres, with the unit and a close button beside it. The
 * parent owns the text: edits leave through onChangeText and return as `text`, and nothing is
 * parsed here.
 */
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconButton } from '@/ui/buttons/IconButton';
import { Field } from '@/ui/fields/Field';
import { Row } from '@/ui/layout/Row';
import { RegularP } from '@/ui/text/variants';

interface CustomSizeFieldProps {
  /**
   * A string rather than a number, so that an unfinished entry such as "0." can stand while the
   * host types.
   */
  text: string;
  onChangeText: (text: string) => void;
  /** Leads back to the list of sizes. */
  onClosePress: () => void;
  /**
   * Reaches Field through the spread, as onChangeText does.
   */
  missedValue?: boolean;
}

/** For a size that isn't in the list. */
export const CustomSizeField = ({ text, onClosePress, ...field }: CustomSizeFieldProps) => (
  <Row items="flex-start" self="stretch" style={styles.row}>
    <Field
      {...field}
      aria-label="Spot size in acres"
      value={text}
      keyboardType="numeric"
      maxLength={7}
      placeholder="Enter spot size"
      wrapperStyle={styles.field}
    />
    <RegularP style={styles.unit}>Acres</RegularP>
    <IconButton aria-label="Back to the list of sizes" onPress={onClosePress} style={styles.close}>
      <Icons.CloseIcon size={24} color={Palette.alertError500} />
    </IconButton>
  </Row>
);

/**
 * The row aligns its items to the top, so the unit and the button need a margin to come level with
 * the field's text.
 */
const styles = StyleSheet.create({
  row: { gap: 12 },
  field: { flex: 1, width: 'auto' },
  unit: { marginTop: 12 },
  close: { marginTop: 12 },
});
