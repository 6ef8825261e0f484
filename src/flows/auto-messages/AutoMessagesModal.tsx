/*
 * Shows the chat settings sheet, where a host switches on and writes the two automated messages.
 * The hook holds the values and does the saving, while this component ties each message to its
 * pair of fields through partial edits. A successful save closes the sheet by the same function as
 * Cancel, and the caller's onModalHide is handed to the sheet.
 */
import { StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { Button } from '@/ui/buttons/Button';
import { NoBorderButton } from '@/ui/buttons/NoBorderButton';
import { CommonModal, ModalBody, ModalFooter } from '@/ui/sheet/CommonModal';
import { shadowStyle } from '@/ui/styles/shadows';
import { SemiBoldM1 } from '@/ui/text/variants';
import { useNamedSheet } from '../named-modals/useNamedSheet';
import { AutoMessage } from './AutoMessage';
import { useAutoMessages } from './useAutoMessages';

export const AutoMessagesModal = ({ onModalHide }: { onModalHide: () => void }) => {
  const sheet = useNamedSheet(onModalHide);
  // The sheet's onClose is passed as the callback for a finished save, so the sheet has to be
  // created first. A blank text or a failed request never reaches that callback, and the sheet
  // stays open with the edits.
  const { messages, edit, textMissing, save, saving } = useAutoMessages(sheet.onClose);

  // While saving, the sheet is marked busy and Cancel loses its handler, so the host can't leave
  // by that button before the outcome is known. Both messages get the same textMissing, so one
  // blank text marks each message that is on.
  return (
    <CommonModal
      {...sheet}
      busy={saving}
      title="Chat settings"
      extraScrollHeight={200}
      bodyStyle={styles.sheet}
      containerStyle={styles.body}
    >
      <ModalBody>
        <SemiBoldM1>Automated messages to first time guests</SemiBoldM1>
        <AutoMessage
          title="Welcome message"
          note="We’ll send welcome messages to first-time guests 2 hours before visits."
          placeholder="Please write your welcome message here..."
          on={messages.hostWelcomeMessagesOn}
          onSwitch={(on) => edit({ hostWelcomeMessagesOn: on })}
          text={messages.hostWelcomeMessageText}
          onChangeText={(text) => edit({ hostWelcomeMessageText: text })}
          textMissing={textMissing}
        />
        <AutoMessage
          title="Thank you message"
          note="We’ll send thank you messages to first-time guests 1 hour after the end time of the reservation."
          placeholder="Please write your thank you message here..."
          on={messages.hostThankYouMessagesOn}
          onSwitch={(on) => edit({ hostThankYouMessagesOn: on })}
          text={messages.hostThankYouMessageText}
          onChangeText={(text) => edit({ hostThankYouMessageText: text })}
          textMissing={textMissing}
        />
      </ModalBody>
      <ModalFooter>
        <View style={styles.footer}>
          <Button title="Save changes" onPress={save} loading={saving} />
          <NoBorderButton title="Cancel" onPress={saving ? undefined : sheet.onClose} />
        </View>
      </ModalFooter>
    </CommonModal>
  );
};

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  body: { flex: 1, paddingBottom: 32 },
  footer: { padding: 16, backgroundColor: Palette.white, ...shadowStyle },
});
