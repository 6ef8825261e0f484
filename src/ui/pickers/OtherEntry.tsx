import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconButton } from '../buttons/IconButton';
import { Field, type FieldProps } from '../fields/Field';

interface OtherEntryProps {
  text: string;
  onType: (text: string) => void;
  onClose: () => void;
  inputProps?: FieldProps;
  style?: StyleProp<ViewStyle>;
}

/** Takes a value that the list doesn't offer. It counts as soon as it is typed: a form may be saved without the tick. */
export const OtherEntry = ({ text, onType, onClose, inputProps, style }: OtherEntryProps) => {
  const cancel = () => {
    onType('');
    onClose();
  };
  return (
    <View style={[styles.row, style]}>
      <View style={styles.field}>
        <Field autoFocus value={text} onChangeText={onType} {...inputProps} />
      </View>
      <IconButton aria-label="Add" onPress={onClose} style={styles.check}>
        <Icons.CheckIcon size={24} color={Palette.primaryGreen500} />
      </IconButton>
      <IconButton aria-label="Cancel" hitSlop={14} onPress={cancel} style={styles.cross}>
        <Icons.CloseIcon size={16} color={Palette.alertError500} />
      </IconButton>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  field: { flex: 1 },
  check: { marginTop: 12, marginHorizontal: 16 },
  // Its middle is level with that of the larger check.
  cross: { marginTop: 16 },
});
