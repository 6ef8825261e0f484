/*
 * Offers a button for each kind of dialog and opens the matching sheet or card with sample texts.
 * The name of the open dialog is the state that ties them together: a button sets it, each dialog
 * compares it with its own name, and closing clears it. Confirming runs a timer in place of real
 * work, so that the loading state can be seen before the dialog closes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WideButton } from '@/ui/buttons/WideButton';
import { CenteredCard } from '@/ui/sheet/CenteredCard';
import { ConfirmSheet } from '@/ui/sheet/ConfirmSheet';
import { InfoSheet } from '@/ui/sheet/InfoSheet';
import { ModalHeaderStyle } from '@/ui/sheet/ModalHeaderStyle';
import { OptionWheelSheet } from '@/ui/sheet/OptionWheelSheet';
import { WarningModal } from '@/ui/sheet/WarningModal';
import { RegularP, SemiBoldM1 } from '@/ui/text/variants';

/**
 * Gives both the buttons and the type of the open state. Because of as const the entries keep
 * their literal types, so a misspelt name passed to dialog() fails the type check. A new entry
 * gets its button by itself, but its dialog has to be added below.
 */
const DIALOGS = [
  'Information',
  'Confirmation',
  'Red confirmation',
  'Advised against',
  'Warning',
  'Card',
  'Card with a title',
  'Options',
] as const;

const BREEDS = ['Beagle', 'Border collie', 'Corgi', 'Dachshund', 'Greyhound', 'Husky', 'Poodle'];

/** The sheets and cards for the usual questions. What is confirmed takes two seconds here. */
export const Page = () => {
  // Holds one name or undefined, so at most one dialog is present at a time.
  const [open, setOpen] = useState<(typeof DIALOGS)[number]>();
  // Shared by the three ConfirmSheets and the WarningModal.
  const [loading, setLoading] = useState(false);
  // None is not among the breeds; it shows until something is chosen in the wheel.
  const [breed, setBreed] = useState('None');

  const close = () => setOpen(undefined);
  // Makes the props that every dialog here needs, to be spread into it. With open at 'Card',
  // dialog('Card') gives present true and the other seven give false; with open undefined, all
  // eight give false.
  const dialog = (kind: typeof open) => ({ present: open === kind, onClose: close });
  // Returns at once; the dialog stays open and loading until the timer fires after 2000 ms, which
  // then ends the loading and closes it. Nothing is deleted or changed by it.
  const confirm = () => {
    setLoading(true);
    setTimeout(() => {
      setLoading(false);
      close();
    }, 2000);
  };

  // All dialogs stay mounted and are shown through present alone. The three ConfirmSheets differ
  // in confirmLook, and the one advised against also swaps the weight of its buttons, with cancel
  // filled and confirm outlined.
  return (
    <View style={styles.page}>
      <SemiBoldM1>Dialogs</SemiBoldM1>
      {DIALOGS.map((kind) => (
        <WideButton key={kind} size="default" title={kind} onPress={() => setOpen(kind)} />
      ))}
      <RegularP>{`Chosen option: ${breed}`}</RegularP>

      <InfoSheet
        {...dialog('Information')}
        title="Heads up"
        text="This will apply to future bookings only."
        buttonTitle="Ok, continue"
      />
      <ConfirmSheet
        {...dialog('Confirmation')}
        title="Reactivate spot?"
        text="Making this spot active will allow guests to find it during search."
        confirmTitle="Reactivate spot"
        onConfirm={confirm}
        loading={loading}
        cancelTitle="Keep inactive"
      />
      <ConfirmSheet
        {...dialog('Red confirmation')}
        title="Delete blocked time"
        text="This action cannot be undone."
        confirmTitle="Yes, delete it"
        confirmLook="red"
        onConfirm={confirm}
        loading={loading}
        cancelTitle="No, keep it"
      />
      <ConfirmSheet
        {...dialog('Advised against')}
        title="Confirm deactivation?"
        text="Deactivating this spot will prevent guests from finding it."
        confirmTitle="Confirm deactivation"
        confirmLook="outlined"
        onConfirm={confirm}
        loading={loading}
        cancelTitle="Keep active"
        cancelLook="filled"
      />
      <WarningModal
        {...dialog('Warning')}
        text="Are you sure you want to permanently delete your Fennock account?"
        buttonTitle="Yes, delete my account"
        secondaryButtonTitle="No, keep my account"
        onSumbit={confirm}
        loading={loading}
        subtext={() => <RegularP margin={{ top: 8 }}>You can create a new one at any time.</RegularP>}
      />
      <CenteredCard {...dialog('Card')}>
        <RegularP>A card closes by a press beside it.</RegularP>
      </CenteredCard>
      <CenteredCard
        {...dialog('Card with a title')}
        title="About cancellations"
        headerType={ModalHeaderStyle.Simple}
      >
        <RegularP>We’ll notify your guest and issue them a full refund.</RegularP>
      </CenteredCard>
      <OptionWheelSheet
        {...dialog('Options')}
        items={BREEDS.map((value) => ({ label: value, value }))}
        onChoose={setBreed}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { gap: 12, padding: 16 },
});
