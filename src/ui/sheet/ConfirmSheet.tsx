/*
 * Puts a question on `CommonModal`: a text, the caller's children, and a confirm and a cancel
 * button whose looks are chosen by name from a table. Cancel runs the same `onClose` as the sheet,
 * while confirming only calls `onConfirm`. `loading` locks the whole sheet, because it reaches
 * `CommonModal` as `busy` as well as both buttons.
 */
import { StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { Button } from '../buttons/Button';
import type { TitleButtonProps } from '../buttons/TitleButton';
import { WideButton } from '../buttons/WideButton';
import { RegularP } from '../text/variants';
import { CommonModal, type CommonModalProps, ModalBody } from './CommonModal';

interface ConfirmSheetProps extends CommonModalProps {
  text?: string;
  confirmTitle: string;
  /** The owner closes the sheet when it is done. */
  onConfirm: () => void;
  /** What was confirmed is under way. */
  loading?: boolean;
  /** What would be confirmed has just changed. */
  disabled?: boolean;
  /**
   * The keys of `LOOKS` are the allowed values, so an entry added there can be used here at once.
   */
  confirmLook?: keyof typeof LOOKS;
  cancelTitle?: string;
  cancelLook?: keyof typeof LOOKS;
}

/** Asks before something is done. Its children stand between the text and the buttons. */
export const ConfirmSheet = ({
  text,
  confirmTitle,
  onConfirm,
  loading = false,
  disabled,
  confirmLook = 'filled',
  cancelTitle = 'Cancel',
  cancelLook = 'borderless',
  children,
  ...sheet
}: ConfirmSheetProps) => {
  // The capital letter matters: JSX takes a lowercase tag for the name of a built-in element, not
  // for a variable.
  const Confirm = LOOKS[confirmLook];
  const Cancel = LOOKS[cancelLook];
  // `busy` comes after the spread, so `loading` overrides a `busy` that the caller passes.
  return (
    <CommonModal {...sheet} busy={loading}>
      <ModalBody>
        {!!text && <RegularP margin={{ bottom: 24 }}>{text}</RegularP>}
        {children}
        <View style={styles.buttons}>
          <Confirm title={confirmTitle} loading={loading} disabled={disabled} onPress={onConfirm} />
          <Cancel title={cancelTitle} disabled={loading} onPress={sheet.onClose} />
        </View>
      </ModalBody>
    </CommonModal>
  );
};

const styles = StyleSheet.create({
  buttons: { gap: 8 },
  red: { backgroundColor: Palette.alertError500 },
});

/**
 * Kept outside the component so that each look is the same function on every render. Made anew
 * inside it, a look would be a new component type each time, and React would mount the button
 * afresh. It may stand below `ConfirmSheet` because it is read only on rendering.
 */
const LOOKS = {
  filled: Button,
  // The style follows the spread, so it replaces any style among the props.
  red: (props: TitleButtonProps) => <Button {...props} style={styles.red} />,
  outlined: WideButton,
  outlinedRed: (props: TitleButtonProps) => <WideButton {...props} titleColor="alertError500" />,
  borderless: (props: TitleButtonProps) => <WideButton {...props} borderless />,
};
