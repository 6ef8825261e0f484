/*
 * Lists what deletion entails and puts a confirmation between the button and the deletion itself.
 * The button only sets a flag that presents the modal; confirming there calls the function from
 * `useDeleteAccount`, which deletes the account, signs out and deals with a session that has
 * ended. This screen keeps no state for progress or failure, as the hook has a loader replace the
 * screens meanwhile and brings them back on an error.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Palette } from '@/palette';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Row } from '@/ui/layout/Row';
import { WarningModal } from '@/ui/sheet/WarningModal';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';
import { useDeleteAccount } from './useDeleteAccount';

/**
 * Each text also serves as the key of its row, so no two may be alike.
 */
const CONSEQUENCES = [
  'Account deletion is permanent and cannot be undone.',
  'You will not be able to access any pending visits.',
  'If you’re hosting on Fennock, we will not be able to process pending payments to you.',
  'You can create a new account with the same email address at any time.',
];

/** Says what deleting the account means, and asks once more. */
export const DeleteProfileScreen = () => {
  // Closing the modal has to reset this, or the next press of the button would change nothing and
  // the modal would not come back.
  const [isAsking, setIsAsking] = useState(false);
  const deleteAccount = useDeleteAccount();
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <SemiBoldM2 role="heading">Permanent account deletion</SemiBoldM2>
      <RegularP>Please, make sure you understand the following before proceeding:</RegularP>
      {CONSEQUENCES.map((text) => (
        <Row key={text} self="stretch" items="flex-start" style={styles.line}>
          <RegularP>•</RegularP>
          <RegularP flex={1}>{text}</RegularP>
        </Row>
      ))}
      <SecondaryButton
        title="Proceed with deletion"
        titleColor="white"
        onPress={() => setIsAsking(true)}
        style={styles.button}
      />
      <WarningModal
        present={isAsking}
        onClose={() => setIsAsking(false)}
        onSumbit={() => void deleteAccount()}
        text="Are you sure you want to permanently delete your Fennock account?"
        buttonTitle="Yes, delete my account"
        secondaryButtonTitle="No, keep my account"
      />
    </ScrollView>
  );
};

/**
 * Gap and padding belong to the content style, because a scroll view lays out its children in an
 * inner container and not by its own style.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 16, padding: 16 },
  line: { gap: 8 },
  button: {
    alignSelf: 'flex-start',
    marginTop: 16,
    borderColor: Palette.alertError500,
    backgroundColor: Palette.alertError500,
  },
});
