/*
 * Shows the card that confirms a booking and, beneath its title, either closing words, a form for
 * a phone number or a note that the number is saved. The parent does the saving and reports on it
 * through `loading` and `saved`. The card itself remembers only whether the guest declined, and
 * the form keeps the draft and whether the last attempt was refused. A number reaches
 * `onSavePress` only after `isValidPhoneNumber` has accepted it.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DEFAULT_PHONE_NUMBER, type PhoneNumberValue } from '@/data/rules/people/phoneNumbers';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Button } from '@/ui/buttons/Button';
import { Row } from '@/ui/layout/Row';
import { headerShadowStyle } from '@/ui/styles/shadows';
import { MediumP, RegularP, RegularS1, RegularS2, SemiBoldM2 } from '@/ui/text/variants';
import { PhoneNumberInput } from './PhoneNumberInput';
import { isValidPhoneNumber } from './typedNumbers';

interface PhoneNumberPromptProps {
  onSavePress: (value: PhoneNumberValue) => void;
  loading?: boolean;
  /**
   * Puts the note in the place of the form, and shows it even where `showInput` is off.
   */
  saved?: boolean;
  showInput?: boolean;
}

/** Heads the booking confirmation and asks a guest without a phone number to add one. */
export const PhoneNumberPrompt = ({ onSavePress, loading, saved, showInput }: PhoneNumberPromptProps) => {
  // The card adds the safe area to its own padding: with an inset of 47 its content starts at 71.
  const { top } = useSafeAreaInsets();
  // Checked before `saved` and never set back while the card is mounted. A save that ends after
  // the guest declined therefore still leads to the closing words, not to the note.
  const [declined, setDeclined] = useState(false);
  return (
    <View style={[styles.card, { paddingTop: 24 + top }]}>
      <Icons.CheckmarkOutlineIcon size={32} color={Palette.alertSuccess500} />
      <SemiBoldM2 align="center">Your booking is confirmed</SemiBoldM2>
      {declined || !(showInput || saved) ? (
        <RegularP align="center">{'We sent you the details via email.\nEnjoy your visit!'}</RegularP>
      ) : (
        <>
          <RegularS1 align="center">
            We emailed you the details. Please also add your phone number to receive booking updates.
          </RegularS1>
          {saved ? (
            <Row style={styles.note}>
              <Icons.CheckIcon size={16} color={Palette.primaryGreen500} />
              <MediumP color="primaryGreen500">Phone number saved!</MediumP>
            </Row>
          ) : (
            <PhoneNumberEntry
              onSavePress={onSavePress}
              loading={loading}
              onDecline={() => setDeclined(true)}
            />
          )}
        </>
      )}
    </View>
  );
};

interface PhoneNumberEntryProps {
  onSavePress: (value: PhoneNumberValue) => void;
  loading?: boolean;
  onDecline: () => void;
}

/**
 * Lives only while the form shows. Once the number is saved or the guest declines, it unmounts and
 * the draft is gone.
 */
const PhoneNumberEntry = ({ onSavePress, loading, onDecline }: PhoneNumberEntryProps) => {
  const [value, setValue] = useState(DEFAULT_PHONE_NUMBER);
  // Set by an attempt to save, not by typing, so a half-typed "213" brings no error until the
  // guest submits it.
  const [refused, setRefused] = useState(false);
  const save = () => {
    // The keyboard's submit key calls this without passing through the button, so a save under way
    // has to be checked for here.
    if (loading) return;
    if (isValidPhoneNumber(value)) onSavePress(value);
    else setRefused(true);
  };
  // The error text is mounted from the start to hold its room, so `refused` has to hide it from
  // the eye and from screen readers alike. Which message it holds depends on the number alone:
  // none typed reads as required, anything else as invalid.
  return (
    <>
      <Row style={styles.note}>
        <Icons.ShieldIcon size={16} />
        <RegularS2>We will never share your phone number</RegularS2>
      </Row>
      <Row self="stretch" style={styles.entry}>
        <View style={styles.input}>
          <PhoneNumberInput
            value={value}
            onChange={(changed) => {
              setValue(changed);
              // Any edit takes the refusal back, a change of country included, since the old
              // verdict was about another value. The next attempt judges anew.
              setRefused(false);
            }}
            onSubmitEditing={save}
          />
        </View>
        <Button title="Save" onPress={save} loading={loading} style={styles.save} />
      </Row>
      <RegularS1 color="alertError500" aria-hidden={!refused} style={!refused && styles.unseen}>
        {value.number ? 'Phone number is invalid' : 'Field is required'}
      </RegularS1>
      <TouchableOpacity accessibilityRole="button" hitSlop={10} onPress={onDecline}>
        <MediumP color="primaryGreen500">Not right now</MediumP>
      </TouchableOpacity>
    </>
  );
};

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingBottom: 24,
    backgroundColor: Palette.white,
    ...headerShadowStyle,
  },
  note: { alignSelf: 'center', gap: 8 },
  entry: { gap: 8 },
  input: { flex: 1 },
  save: { width: 85 },
  // Keeps its room, or the card would jump.
  unseen: { opacity: 0 },
});
