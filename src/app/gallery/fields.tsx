/*
 * Shows text fields, fields that open something, check boxes, switches and date fields in their
 * states. Text samples each keep their own text, so typing in one leaves the others alone, whereas
 * most of the live check boxes and switches hang on one shared boolean. Samples that only show a
 * look get a handler that does nothing.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { CheckBox } from '@/ui/fields/CheckBox';
import { ColoredSwitch } from '@/ui/fields/ColoredSwitch';
import { DateField } from '@/ui/fields/DateField';
import { Field, type FieldProps } from '@/ui/fields/Field';
import { FieldChevronDown } from '@/ui/fields/FieldChevronDown';
import { FieldErrorStatus } from '@/ui/fields/FieldErrorStatus';
import { FieldLabel } from '@/ui/fields/FieldLabel';
import { FieldLabelInfo } from '@/ui/fields/FieldLabelInfo';
import { LabeledField } from '@/ui/fields/LabeledField';
import type { TextInputHandle } from '@/ui/fields/TextInput';
import { TouchableReadOnlyField } from '@/ui/fields/TouchableReadOnlyField';
import { Divider } from '@/ui/layout/Divider';
import { Row } from '@/ui/layout/Row';
import { SemiBoldM2 } from '@/ui/text/variants';

/**
 * Makes a controlled Field usable without a state for each sample in the page. The props value and
 * onChangeText come after the spread, so they win over an onChangeText passed in; everything else,
 * such as status, mask or inputRef, goes through unchanged.
 */
const Sample = ({ value, ...rest }: FieldProps) => {
  // The value prop is only the starting text: a later change of it would not reach the field.
  // Samples without one start as undefined and show their placeholder.
  const [text, setText] = useState(value);
  return <Field {...rest} value={text} onChangeText={setText} />;
};

/**
 * For samples whose handler has nothing to do. The ones that use it keep their look when pressed,
 * as no state changes.
 */
const nothing = () => undefined;

/** The kit's fields in their states. */
export const Page = () => {
  // Links two fields that stand apart: the first sample gets this ref as nextField, and the field
  // with the mask fills it as its inputRef. It is null until that field is mounted.
  const last = useRef<TextInputHandle>(null);
  // Drives the first, second and sixth check box and the first two switches. The second of each
  // kind shows the opposite and so has to invert what it reports: while checked is true it is off,
  // a press reports true, false is stored, and then it is on and the first is off.
  const [checked, setChecked] = useState(true);
  // LabeledField is used directly and not through Sample, so this page holds no text for it. The
  // dates given to DateField are finished text, not date values.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <SemiBoldM2>Field</SemiBoldM2>
      <FieldLabel>Name of your dog</FieldLabel>
      <Sample placeholder="Empty" nextField={last} />
      <Sample value="With text" rightIcon={<Icons.SearchIcon />} />
      <Sample value="Not editable" editable={false} />
      <Sample value="Fine" status="success" statusText="This name is free" />
      <Sample value="Long" status="warning" statusText="Maximum 30 characters" />
      <Sample value="Wrong" status="error" statusText="This name is taken" />
      <Sample placeholder="Missing" missedValue />
      <FieldLabelInfo>Several lines</FieldLabelInfo>
      <Sample value="He likes to dig." multiline />
      <FieldLabel>As high as its text</FieldLabel>
      <Sample placeholder="Your public reply" multiline autoGrow style={styles.growing} />
      <FieldLabel>With a mask</FieldLabel>
      <Sample placeholder="(000) 000-0000" mask="([000]) [000]-[0000]" inputRef={last} />
      <LabeledField label="LabeledField" placeholder="Empty" />
      <FieldErrorStatus text="Two of these fields don't fit together" />
      <Divider margin={{ vertical: 8 }} />

      <SemiBoldM2>FieldChevronDown, TouchableReadOnlyField</SemiBoldM2>
      <FieldChevronDown text="2 hours" onPress={nothing} />
      <FieldChevronDown placeholder="Any length" chevronColor="lightGray" onPress={nothing} />
      <TouchableReadOnlyField placeholder="Any length" placeholderColor="mediumGray" onPress={nothing} />
      <TouchableReadOnlyField placeholder="Any length" error onPress={nothing} />
      <TouchableReadOnlyField text="2 hours" disabled onPress={nothing} />

      <SemiBoldM2>CheckBox: on, off, disabled, error, large</SemiBoldM2>
      <Row style={styles.row}>
        <CheckBox aria-label="First" checked={checked} onChecked={setChecked} />
        <CheckBox aria-label="Second" checked={!checked} onChecked={(value) => setChecked(!value)} />
        <CheckBox aria-label="Third" checked disabled onChecked={nothing} />
        <CheckBox aria-label="Fourth" checked={false} disabled onChecked={nothing} />
        <CheckBox aria-label="Fifth" checked={false} error onChecked={nothing} />
        <CheckBox aria-label="Sixth" checked={checked} size={32} onChecked={setChecked} />
      </Row>

      <SemiBoldM2>ColoredSwitch</SemiBoldM2>
      <Row style={styles.row}>
        <ColoredSwitch aria-label="First" value={checked} onChange={setChecked} />
        <ColoredSwitch aria-label="Second" value={!checked} onChange={(value) => setChecked(!value)} />
        <ColoredSwitch aria-label="Third" value disabled onChange={nothing} />
      </Row>

      <SemiBoldM2>DateField</SemiBoldM2>
      <Row self="stretch" style={styles.row}>
        <DateField value="Mar 10, 2027" onPress={nothing} />
        <DateField onPress={nothing} />
      </Row>
      <Row self="stretch" style={styles.row}>
        <DateField value="Mar 10, 2027" disabled />
        <DateField placeHolder="From" disabled iconSize={24} />
      </Row>
    </ScrollView>
  );
};

/**
 * The growing style bounds the field that grows with its text: it is 72 high when empty and stops
 * at 168, however long the text gets.
 */
const styles = StyleSheet.create({
  page: { gap: 8, padding: 16 },
  row: { gap: 12 },
  growing: { minHeight: 72, maxHeight: 168 },
});
