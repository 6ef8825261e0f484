import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Divider } from '@/ui/fields/Divider';
import { Field, type FieldProps } from '@/ui/fields/Field';
import { FieldErrorStatus } from '@/ui/fields/FieldErrorStatus';
import { FieldLabel } from '@/ui/fields/FieldLabel';
import { FieldLabelInfo } from '@/ui/fields/FieldLabelInfo';
import type { TextInputHandle } from '@/ui/fields/TextInput';
import { SemiBoldM2 } from '@/ui/text/variants';

const Sample = ({ value, ...rest }: FieldProps) => {
  const [text, setText] = useState(value);
  return <Field {...rest} value={text} onChangeText={setText} />;
};

/** The kit's text fields in their states. */
export const Page = () => {
  const last = useRef<TextInputHandle>(null);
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
      <FieldErrorStatus text="Two of these fields don't fit together" />
      <Divider margin={{ vertical: 8 }} />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { gap: 8, padding: 16 },
  growing: { minHeight: 72, maxHeight: 168 },
});
