/*
 * Wraps any content in a sheet that opens when it is mounted and keeps its own open state. Both
 * ways of closing only set that state; `onModalHide` is left to `CommonModal`.
 */
import { type PropsWithChildren, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { CommonModal, ModalBody } from '@/ui/sheet/CommonModal';

interface InfoSheetProps extends PropsWithChildren {
  title: string;
  scrollEnabled?: boolean;
  onModalHide: () => void;
}

/** A sheet to read and close. */
export const InfoSheet = ({ title, scrollEnabled, onModalHide, children }: InfoSheetProps) => {
  // Nothing sets this back to true, so showing the sheet again takes a new mount.
  const [present, setPresent] = useState(true);
  const close = () => setPresent(false);

  return (
    <CommonModal
      present={present}
      onClose={close}
      onModalHide={onModalHide}
      title={title}
      scrollEnabled={scrollEnabled}
    >
      <ModalBody>
        {children}
        <SecondaryButton title="Ok, close" onPress={close} style={styles.button} />
      </ModalBody>
    </CommonModal>
  );
};

const styles = StyleSheet.create({
  button: { width: '100%' },
});
