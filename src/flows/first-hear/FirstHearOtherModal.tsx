/*
 * Asks for the text that goes with an answer, in a sheet with two forms: an optional account name
 * for a network, or a required free text for anything else. The typed text stays local until it is
 * submitted, and is then handed over trimmed once the sheet has hidden. Going back closes the
 * sheet without submitting.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/ui/buttons/BackButton';
import { Button } from '@/ui/buttons/Button';
import { Field } from '@/ui/fields/Field';
import { Labeled } from '@/ui/fields/Labeled';
import { CommonModal, ModalBody, ModalHeader, type SheetProps } from '@/ui/sheet/CommonModal';
import { useAfterHide } from '@/ui/sheet/useAfterHide';
import { RegularS2 } from '@/ui/text/variants';
import { asksForAccount } from './firstHear';
import { FirstHearTitle } from './FirstHearTitle';

interface FirstHearOtherModalProps extends SheetProps {
  /** What was chosen in the list. */
  answer: string | null;
  /** Gets the text, without blanks around it, when the sheet has gone. */
  onSubmit: (text: string) => void;
}

/** Asks whose account it was, or what else led here. */
export const FirstHearOtherModal = ({ present, onClose, answer, onSubmit }: FirstHearOtherModalProps) => {
  const isSocial = asksForAccount(answer);
  const { afterHide, onModalHide } = useAfterHide();
  const [text, setText] = useState('');
  const [isMissed, setIsMissed] = useState(false);

  const submit = () => {
    const trimmed = text.trim();
    // Only the free text is required. For a network a blank is accepted and passed on as an empty
    // string, which the owner turns into null.
    if (!isSocial && !trimmed) return setIsMissed(true);
    // Put in line before the close is requested, so that it is there when the sheet reports that
    // it has hidden. The owner's save may leave the whole screen, which therefore doesn't start
    // while the sheet is still up.
    afterHide(() => onSubmit(trimmed));
    onClose();
  };
  // Typing takes the error away at once; the text is checked again only on the next submit.
  const change = (typed: string) => {
    setText(typed);
    setIsMissed(false);
  };
  // Serves as both the visible label and the field's accessible name, which the tests search by.
  // The account field is a single line that the keyboard can submit; the free text is multiline
  // and is sent with the button.
  const label = isSocial
    ? `From what ${answer} user did you hear about Fennock? (optional)`
    : 'Other (please, specify)';

  return (
    <CommonModal present={present} onClose={onClose} onModalHide={onModalHide}>
      <ModalHeader>
        <BackButton onPress={onClose} style={styles.back} />
      </ModalHeader>
      <ModalBody>
        <View style={styles.body}>
          <FirstHearTitle />
          <Labeled label={label}>
            <Field
              aria-label={label}
              autoFocus
              multiline={!isSocial}
              placeholder={isSocial ? '@fennocks' : ''}
              autoCapitalize={isSocial ? 'none' : 'sentences'}
              value={text}
              onChangeText={change}
              onSubmitEditing={isSocial ? submit : undefined}
              missedValue={isMissed}
              style={!isSocial && styles.area}
            />
            {isSocial && (
              <RegularS2 color="mediumGray" margin={{ top: 4 }}>
                Please use the exact account starting with “@” (e.g. @fennocks)
              </RegularS2>
            )}
          </Labeled>
          <Button title="Submit" onPress={submit} />
        </View>
      </ModalBody>
    </CommonModal>
  );
};

const styles = StyleSheet.create({
  back: { alignSelf: 'flex-start', padding: 16 },
  body: { gap: 24 },
  area: { height: 81 },
});
