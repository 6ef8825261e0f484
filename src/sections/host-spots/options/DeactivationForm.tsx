/*
 * Draws the two alternative halves of the deactivation form: the day a spot comes back, or the
 * reason it goes for good. Neither half keeps state. Values, setters and the error flag come from
 * the Deactivation object, so what a host entered outlives the unmounting of a half when the mode
 * changes.
 */
import { StyleSheet, View } from 'react-native';
import { monthDayYearSlashes } from '@/data/rules/dayLabels';
import { addDays, type Day } from '@/data/rules/days';
import { RadioRow } from '@/ui/buttons/RadioRow';
import { MonthCalendar } from '@/ui/calendars/MonthCalendar';
import { ErrorText } from '@/ui/fields/ErrorText';
import { Field } from '@/ui/fields/Field';
import { TouchableReadOnlyField } from '@/ui/fields/TouchableReadOnlyField';
import { calendarTheme } from '@/ui/styles/calendarTheme';
import { MediumP } from '@/ui/text/variants';
import { REASONS_RANDOM } from './reasons';
import type { Deactivation } from './useDeactivation';

/**
 * Built once on loading the module, so each render hands the calendar the same theme object.
 */
const theme = calendarTheme({ shadowEnabled: true });

interface DeactivationProps {
  deactivation: Deactivation;
}

/** The day on which the spot turns itself on again. */
export const TurnOnDay = ({ deactivation, today }: DeactivationProps & { today: Day }) => {
  const { day, chooseDay, showCalendar, openCalendar, showError } = deactivation;
  // The earliest day on offer is tomorrow: if today is the 10th, minDate is the 11th, and the 10th
  // is marked as disabled. A chosen day adds its own selected mark; while day is null the spread
  // adds nothing.
  return (
    <View>
      <TouchableReadOnlyField
        text={monthDayYearSlashes(day, false)}
        placeholder="MM / DD / YYYY"
        error={showError}
        onPress={openCalendar}
      />
      <ErrorText show={showError} />
      {showCalendar && (
        <View style={styles.calendar}>
          <MonthCalendar
            current={day ?? undefined}
            minDate={addDays(today, 1)}
            enableSwipeMonths={false}
            markedDates={{ [today]: { disabled: true }, ...(day && { [day]: { selected: true } }) }}
            onDayPress={({ dateString }) => chooseDay(dateString)}
            theme={theme}
          />
        </View>
      )}
    </View>
  );
};

/**
 * Serves as the visible label and as the field's aria-label, so both stay the same text.
 */
const TELL_MORE = 'Tell us more — this helps us improve (optional)';

/** Why the spot is turned off for good. */
export const TurnOffReason = ({ deactivation }: DeactivationProps) => {
  const { reason, chooseReason, details, setDetails, showError, hideError } = deactivation;
  // A failed submit marks every reason row and shows the text below them. Choosing a reason clears
  // that, and so does focusing the optional details field, although the reason is then still
  // missing.
  return (
    <View style={styles.reasons}>
      <MediumP>Reason (required)</MediumP>
      <View role="radiogroup">
        {REASONS_RANDOM.map(({ key, text }) => (
          <RadioRow
            key={key}
            title={text}
            selected={key === reason}
            error={showError}
            onPress={() => chooseReason(key)}
          />
        ))}
      </View>
      <ErrorText show={showError} text="Please select a reason." />
      <MediumP>{TELL_MORE}</MediumP>
      <Field
        aria-label={TELL_MORE}
        multiline
        placeholder="Why is the spot being deactivated?"
        value={details}
        onChangeText={setDetails}
        onFocus={hideError}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  calendar: { marginTop: 8 },
  reasons: { gap: 16 },
});
