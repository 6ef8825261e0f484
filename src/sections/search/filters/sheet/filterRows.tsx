/*
 * Draws the two kinds of row in the sheet, one with a checkbox and one with a switch. Neither
 * keeps state: the caller passes the value and changes it when told.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Icon as IconToDraw } from '@/icons/standardIcon';
import { Palette } from '@/palette';
import { CheckBox } from '@/ui/fields/CheckBox';
import { CheckLine } from '@/ui/fields/CheckLine';
import { ColoredSwitch } from '@/ui/fields/ColoredSwitch';
import { Row } from '@/ui/layout/Row';
import { RegularP } from '@/ui/text/variants';

interface CheckRowProps {
  Icon?: IconToDraw;
  label: string;
  /** Shows in the place of the label. */
  text?: ReactNode;
  checked: boolean;
  onChecked: (checked: boolean) => void;
}

/**
 * A press on the line reports the opposite of the present value. The label names the checkbox for
 * screen readers even when other text is shown in its place.
 */
export const CheckRow = ({ Icon, label, text = label, checked, onChecked }: CheckRowProps) => (
  <CheckLine onPress={() => onChecked(!checked)} style={styles.row}>
    {Icon && <Icon color={Palette.deepGray} />}
    <RegularP flex={1}>{text}</RegularP>
    <CheckBox aria-label={label} checked={checked} onChecked={onChecked} />
  </CheckLine>
);

interface SwitchRowProps extends PropsWithChildren {
  icon?: ReactNode;
  label: string;
  value: boolean;
  onChange: (value: boolean) => void;
}

/**
 * The children are the visible text; the label is used just as the switch's accessible name.
 */
export const SwitchRow = ({ icon, label, value, onChange, children }: SwitchRowProps) => (
  <Row style={styles.row}>
    {icon}
    <View style={styles.texts}>{children}</View>
    <ColoredSwitch aria-label={label} value={value} onChange={onChange} />
  </Row>
);

const styles = StyleSheet.create({
  // With the gap between two rows each has 44 points to touch.
  row: { alignSelf: 'stretch', gap: 12, minHeight: 28 },
  texts: { flex: 1 },
});
