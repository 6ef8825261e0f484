import { StyleSheet } from 'react-native';
import { Text, type TextProps } from '../text/Text';

export const FieldLabel = ({ style, ...rest }: TextProps) => (
  <Text size="p" family="Medium" {...rest} style={[styles.label, style]} />
);

const styles = StyleSheet.create({
  label: { marginBottom: 8 },
});
