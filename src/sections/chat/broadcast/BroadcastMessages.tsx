/*
 * Draws the form for a broadcast and leaves its state and its sending to useBroadcast. The host
 * picks a spot, a group and a text; the footer button then either reveals what is missing or opens
 * the confirmation sheet. Only confirming there starts the sending. The groups come from
 * RECIPIENTS, which the info sheet explains as well, so a new entry appears in both places.
 */
import { StyleSheet, View } from 'react-native';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { SpotsSelector } from '@/flows/spot-selector/SpotsSelector';
import { Palette } from '@/palette';
import { KeyboardScrollView } from '@/platform/keyboard';
import { FooterButton } from '@/ui/buttons/FooterButton';
import { RadioButton } from '@/ui/buttons/RadioButton';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { Field } from '@/ui/fields/Field';
import { FieldErrorStatus } from '@/ui/fields/FieldErrorStatus';
import { Labeled } from '@/ui/fields/Labeled';
import { FieldLabelInfo } from '@/ui/fields/FieldLabelInfo';
import { Row } from '@/ui/layout/Row';
import { ConfirmSheet } from '@/ui/sheet/ConfirmSheet';
import { RegularP, SemiBoldP } from '@/ui/text/variants';
import { RecipientInfoModal } from './RecipientInfoModal';
import { RECIPIENTS } from './recipients';
import { useBroadcast } from './useBroadcast';

/** One message of a host to a whole group of guests. */
export const BroadcastMessages = ({ navigation }: GuestScreenProps<'BroadcastMessages'>) => {
  // The rest, kept as broadcast, holds what the page uses by name: hasNoSpots, readSpots, submit
  // and busy. The confirmation goes whole into the sheet, so its keys must match the props of
  // ConfirmSheet.
  const { spots, spot, setSpot, group, setGroup, text, setText, missed, info, confirmation, ...broadcast } =
    useBroadcast(navigation);

  // The error texts are worked out on each render from missed and the present values, so each goes
  // away as soon as its own field is filled. With missed set, no group and the text "Hi", only
  // "Please select a recipient" shows. A row and its radio button set the same value, so a press
  // on either chooses the group.
  return (
    <View style={styles.page}>
      <KeyboardScrollView contentContainerStyle={styles.content}>
        <SpotsSelector spots={spots} currentSpot={spot} setCurrentSpot={setSpot} />
        {broadcast.hasNoSpots && (
          <LoadFailure text="Your spots couldn’t be loaded." onRetryPress={broadcast.readSpots} />
        )}
        <View>
          <FieldLabelInfo onPress={info.open}>Send to</FieldLabelInfo>
          <View role="radiogroup" aria-label="Send to">
            {RECIPIENTS.map(({ value, label }) => (
              <Row
                key={value}
                self="stretch"
                role="none"
                onPress={() => setGroup(value)}
                style={styles.recipient}
              >
                <RadioButton
                  size={24}
                  aria-label={label}
                  selected={group === value}
                  onPress={() => setGroup(value)}
                />
                <RegularP flex={1} margin={{ left: 12 }}>
                  {label}
                </RegularP>
              </Row>
            ))}
          </View>
          <FieldErrorStatus text={missed && !group ? 'Please select a recipient' : undefined} />
        </View>
        <Labeled label="Message">
          <Field
            multiline
            aria-label="Message"
            placeholder="Write your message..."
            value={text}
            onChangeText={setText}
            status={missed && !text.trim() ? 'error' : undefined}
            style={styles.field}
          />
          <FieldErrorStatus
            text={missed && !text.trim() ? 'Message cannot be empty' : undefined}
            margin={{ top: 4 }}
          />
        </Labeled>
      </KeyboardScrollView>
      <FooterButton title="Send broadcast messge" loading={broadcast.busy} onPress={broadcast.submit} />
      <RecipientInfoModal present={info.present} onClose={info.close} />
      <ConfirmSheet {...confirmation} title="Confirm broadcast" confirmTitle="Send broadcast messge">
        <SemiBoldP margin={{ bottom: 8 }}>Are you sure you want to send this message?</SemiBoldP>
        <RegularP margin={{ bottom: 24 }}>Once sent, this action cannot be undone.</RegularP>
      </ConfirmSheet>
    </View>
  );
};

/**
 * The row's minimum height of 44 gives a larger area to press than the radio button of 24. The
 * message field keeps its height of 136 however long the text grows.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 24, padding: 16 },
  recipient: { minHeight: 44 },
  field: { height: 136 },
});
