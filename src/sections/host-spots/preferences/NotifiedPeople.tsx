/*
 * Edits the list of contacts who hear about bookings. The typed text, its error mark and the list
 * live in the `useContacts` result, and this component passes key strokes, additions and removals
 * to it. The keyboard's submit and the button call the same `add`.
 */
import { StyleSheet, View } from 'react-native';
import { Palette } from '@/palette';
import { CloseRoundButton } from '@/ui/buttons/CloseRoundButton';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Field } from '@/ui/fields/Field';
import { Row } from '@/ui/layout/Row';
import { MediumP, RegularP, SemiBoldM2 } from '@/ui/text/variants';
import { formatContact, MAX_CONTACTS } from './contacts';
import type { useContacts } from './useContacts';

interface NotifiedPeopleProps {
  people: ReturnType<typeof useContacts>;
  /**
   * Shown as loading on the Add button; the field and the remove buttons don't depend on it.
   */
  saving: boolean;
}

/**
 * At MAX_CONTACTS the input disappears, and it returns as soon as a contact is removed. A contact
 * without an id is keyed by its place in the list, so the third one gets "new 2".
 */
export const NotifiedPeople = ({ people, saving }: NotifiedPeopleProps) => (
  <View style={styles.block}>
    <SemiBoldM2>Additional people to notify</SemiBoldM2>
    <RegularP>Add up to 4 contacts to notify about bookings.</RegularP>
    {people.contacts.length < MAX_CONTACTS && (
      <>
        <MediumP>Email or phone number</MediumP>
        <Row items="flex-start" self="stretch" style={styles.input}>
          <Field
            aria-label="Email or phone number"
            placeholder="Type it here..."
            keyboardType="email-address"
            autoCapitalize="none"
            autoCorrect={false}
            value={people.text}
            onChangeText={people.changeText}
            onSubmitEditing={people.add}
            status={people.isWrong ? 'error' : undefined}
            wrapperStyle={styles.field}
          />
          <SecondaryButton size="large" title="Add" loading={saving} onPress={people.add} />
        </Row>
      </>
    )}
    {people.contacts.map((contact, index) => {
      // Serves as the visible text and as part of the remove button's label, so a screen reader
      // tells which contact would go.
      const text = formatContact(contact.contact);
      return (
        // The same contact may be there twice.
        <Row key={contact.id ?? `new ${index}`} self="stretch" style={styles.contact}>
          <RegularP flex={1}>{text}</RegularP>
          <CloseRoundButton
            aria-label={`Remove ${text}`}
            iconSize={14}
            onPress={() => people.remove(contact)}
          />
        </Row>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 12 },
  input: { gap: 12 },
  field: { flex: 1 },
  contact: { padding: 12, borderRadius: 8, backgroundColor: Palette.showWhite },
});
