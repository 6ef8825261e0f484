import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { IconButton } from './IconButton';

/** What a place field lets others do to it. */
export interface PlaceFieldHandle {
  setAddressText: (text: string) => void;
  /** What the field does when a person types: it looks for suggestions. */
  handleChangeText: (text: string) => void;
}

interface InputClearButtonProps {
  autocompleteRef: RefObject<PlaceFieldHandle | null>;
  setText: (text: string) => void;
}

/** Empties a place field together with its suggestions. */
export const InputClearButton = ({ autocompleteRef, setText }: InputClearButtonProps) => {
  const clear = () => {
    autocompleteRef.current?.setAddressText('');
    setText('');
    autocompleteRef.current?.handleChangeText('');
  };
  return (
    <IconButton aria-label="Clear" hitSlop={5} onPress={clear} style={styles.button}>
      <Icons.ClearIcon />
    </IconButton>
  );
};

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', width: 30, height: 30, marginRight: 8 },
});
