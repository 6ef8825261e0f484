import { StyleSheet } from 'react-native';
import { Text, type TextProps } from '../text/Text';

const JOINER = '\u2060';

/** The mark of a required field stays on the line of the question before it. */
const joinMark = (label: TextProps['children']) =>
  typeof label === 'string' ? label.replace(/\?\*$/, `?${JOINER}*`) : label;

export const FieldLabel = ({ style, children, ...rest }: TextProps) => (
  <Text size="p" family="Medium" {...rest} style={[styles.label, style]}>
    {joinMark(children)}
  </Text>
);

const styles = StyleSheet.create({
  label: { marginBottom: 8 },
});
