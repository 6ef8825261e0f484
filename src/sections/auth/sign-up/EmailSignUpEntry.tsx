import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Button } from '@/ui/buttons/Button';
import { Field } from '@/ui/fields/Field';
import { SAMPLE_EMAIL } from '../sampleTexts';

interface EmailSignUpEntryProps {
  title: string;
  onOpen: () => void;
}

/** The way to the e-mail sign-up, which looks like its beginning: the field itself never holds a text. */
export const EmailSignUpEntry = ({ title, onOpen }: EmailSignUpEntryProps) => {
  const focused = useIsFocused();
  // Coming back gives the focus back to the field, which must not lead away again.
  const open = () => {
    if (focused) onOpen();
  };
  return (
    <View style={styles.entry}>
      <Field
        aria-label="Email address"
        placeholder={SAMPLE_EMAIL}
        keyboardType="email-address"
        rightIcon={<Icons.EnvelopeIcon />}
        onFocus={open}
      />
      <Button title={title} onPress={open} />
    </View>
  );
};

const styles = StyleSheet.create({ entry: { alignSelf: 'stretch', gap: 16, marginTop: 24 } });
