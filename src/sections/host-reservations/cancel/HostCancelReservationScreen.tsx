/*
 * Asks for a reason and then cancels or refunds the reservation given by the route. The kind of
 * change is settled once, on opening, and selects the texts, the button's colour and what
 * `useHostChange` sends. That hook also reports whether it is busy or unclear about the outcome,
 * and it leaves the screen when done.
 */
import { useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { HostScreenProps } from '@/app/routes/screenProps';
import { reservationStatus } from '@/data/rules/bookings/hostVisitStatus';
import { backHeaderOptions } from '@/flows/headers/headerOptions';
import { Palette } from '@/palette';
import { Button } from '@/ui/buttons/Button';
import { Spinner } from '@/ui/feedback/Spinner';
import { UnclearNotice } from '@/ui/feedback/UnclearNotice';
import { Field } from '@/ui/fields/Field';
import { FieldErrorStatus } from '@/ui/fields/FieldErrorStatus';
import { MediumM1 } from '@/ui/text/variants';
import { hasTimes } from '../hasTimes';
import { useHostChange } from './useHostChange';

/**
 * `unclear` is the start of a phrase that is completed below, as in "the refund went through".
 */
const TEXTS = {
  cancel: {
    title: 'Cancel reservation',
    question: 'What is the reason for your cancellation?',
    button: 'Confirm cancellation',
    unclear: 'the cancellation',
  },
  refund: {
    title: 'Refund this guest',
    question: 'What is the reason for refunding this guest?',
    button: 'Confirm refund',
    unclear: 'the refund',
  },
};

/** Asks the host for a reason, and cancels a visit to come or refunds one that is over. */
export const HostCancelReservationScreen = ({
  route,
  navigation,
}: HostScreenProps<'HostCancelReservation'>) => {
  // A `change` in the route wins over the one worked out from the visit.
  const { reservation, change: wanted } = route.params;
  // The visit may begin or end while the host writes.
  const [change] = useState(() => {
    // `hasTimes` comes first, so the status isn't worked out for a reservation that fails it; such
    // a one falls to 'refund', as does any status but 'Confirmed'.
    const isToCome = hasTimes(reservation) && reservationStatus(reservation) === 'Confirmed';
    return wanted ?? (isToCome ? 'cancel' : 'refund');
  });
  // Kept while the sending fails, so the host needn't write the reason again.
  const [details, setDetails] = useState('');
  // Holds the error back until the first press, so an untouched form isn't marked as wrong.
  const [wasTried, setWasTried] = useState(false);
  // Takes the settled `change`, since the hook also uses it to look up whether the change has
  // happened; a switch halfway would make it look for the wrong one.
  const { confirm, busy, disabled, isUnclear } = useHostChange(reservation.id, change);
  const { title, question, button, unclear } = TEXTS[change];
  // Worked out at each render: after an empty press the error shows, and the first letter typed
  // removes it.
  const isMissing = wasTried && !details;
  // A layout effect sets the header before the screen is painted, so no other title flashes up.
  useLayoutEffect(() => navigation.setOptions(backHeaderOptions(title)), [navigation, title]);

  const press = () => {
    setWasTried(true);
    if (details) confirm(details);
  };
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={styles.screen}
      contentContainerStyle={styles.content}
    >
      <MediumM1>{question}</MediumM1>
      <View style={styles.field}>
        <Field
          aria-label={question}
          placeholder="Please provide a reason..."
          value={details}
          onChangeText={setDetails}
          editable={!busy}
          multiline
          style={[styles.input, isMissing && styles.missing]}
        />
        <FieldErrorStatus text={isMissing ? 'This is required' : undefined} />
      </View>
      {isUnclear && <UnclearNotice question={`${unclear} went through`} />}
      {busy ? (
        <Spinner />
      ) : (
        <Button
          title={button}
          disabled={disabled}
          onPress={press}
          style={change === 'cancel' && !disabled && styles.red}
        />
      )}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 24, padding: 16, paddingTop: 24 },
  field: { gap: 8 },
  input: { height: 120 },
  missing: { borderColor: Palette.alertError200 },
  red: { backgroundColor: Palette.alertError500 },
});
