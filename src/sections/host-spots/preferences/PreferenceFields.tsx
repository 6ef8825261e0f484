/*
 * Draws the form for a spot's booking preferences. It keeps no draft of its own: values come from
 * `preferences`, and each edit goes up through `change` as an object with the one field that
 * changed. Two of the fields have an info button that opens an explanation in a named modal.
 */
import { View } from 'react-native';
import { ModalsName } from '@/flows/named-modals/ModalsName';
import { useShowModal } from '@/flows/named-modals/useShowModal';
import { AVAILABLE_WINDOW_OPTIONS } from '@/flows/picker-modals/availableWindowOptions';
import { LabeledField } from '@/ui/fields/LabeledField';
import { FieldLabelInfo } from '@/ui/fields/FieldLabelInfo';
import { PickerSelect } from '@/ui/pickers/PickerSelect';
import { LabeledSelect } from '@/ui/pickers/LabeledSelect';
import {
  DOG_COUNTS,
  HOST_PRESENCE,
  MAX_LENGTHS,
  MIN_LENGTHS,
  NOTICE_HOURS,
  type Preferences,
} from './preferences';

interface PreferenceFieldsProps {
  /** The spot's own: what is missing there may stay so. */
  stored: Preferences;
  /**
   * The draft being edited, from which the fields take their values; `stored` just decides whether
   * an empty choice gets a placeholder.
   */
  preferences: Preferences;
  /**
   * Expects the owner to merge: choosing 3 dogs sends `{ maximumDogsAllowed: 3 }`, and the other
   * preferences have to survive that.
   */
  change: (changes: Partial<Preferences>) => void;
}

/**
 * Plain text, not computed from a price rule, so it has to be kept in step by hand. By its words,
 * an hour at 20 makes a half hour cost 15.
 */
const ABOUT_LENGTH = '30 min bookings are priced at 75% of the 1 hour price.';
/**
 * The blank line between two entries makes each one a paragraph in the modal.
 */
const ABOUT_NOTICE = [
  'If you need a certain amount of notice before someone visits, enter the hours notice you need here.',
  'This will block out your calendar until at least that many hours in the future at all times.',
  'We recommend setting a shorter notice period, since that makes you more available for booking.',
].join('\n\n');

/**
 * A cleared choice is handled per field. The minimum length falls back to 0.5, the maximum length
 * to 0 and the availability window to the string 'null', while dogs, host presence and notice
 * hours pass on what the picker gives. "Not selected" is offered where the stored value is exactly
 * null, even after the draft has got a value, so a spot that never had one can still show that.
 */
export const PreferenceFields = ({ stored, preferences, change }: PreferenceFieldsProps) => {
  const { showModal } = useShowModal();
  // Both explanations share the title and differ in their text.
  const explain = (text: string) =>
    showModal({ name: ModalsName.TextButton, params: { title: 'Spot preferences', text } });

  return (
    <>
      <View>
        <FieldLabelInfo onPress={() => explain(ABOUT_LENGTH)}>Minimum length of booking</FieldLabelInfo>
        <PickerSelect
          aria-label="Minimum length of booking"
          items={MIN_LENGTHS}
          value={preferences.minimumLength}
          onChange={(minimumLength) => change({ minimumLength: minimumLength ?? 0.5 })}
        />
      </View>
      <LabeledSelect
        label="Maximum length of booking"
        items={MAX_LENGTHS}
        value={preferences.maximumLength}
        onChange={(maximumLength) => change({ maximumLength: maximumLength ?? 0 })}
      />
      <LabeledSelect
        label="Maximum dogs allowed per visit"
        items={DOG_COUNTS}
        value={preferences.maximumDogsAllowed}
        placeholder={stored.maximumDogsAllowed === null ? 'Not selected' : undefined}
        onChange={(maximumDogsAllowed) => change({ maximumDogsAllowed })}
      />
      <LabeledSelect
        label="Interactions with guests"
        items={HOST_PRESENCE}
        value={preferences.hostPresencePreference}
        placeholder={stored.hostPresencePreference === null ? 'Not selected' : undefined}
        onChange={(hostPresencePreference) => change({ hostPresencePreference })}
      />
      <View>
        <FieldLabelInfo onPress={() => explain(ABOUT_NOTICE)}>
          Hours of notice needed for a booking
        </FieldLabelInfo>
        <PickerSelect
          aria-label="Hours of notice needed for a booking"
          items={NOTICE_HOURS}
          value={preferences.reservationDelayTime}
          placeholder="Not set"
          onChange={(reservationDelayTime) => change({ reservationDelayTime })}
        />
      </View>
      <LabeledSelect<number | 'null'>
        label="Availability window"
        items={AVAILABLE_WINDOW_OPTIONS}
        value={preferences.availabilityWindow}
        onChange={(availabilityWindow) => change({ availabilityWindow: availabilityWindow ?? 'null' })}
      />
      <LabeledField
        label="Additional rules"
        placeholder="Please provide any other rule"
        multiline
        autoGrow
        value={preferences.rules}
        onChangeText={(rules) => change({ rules })}
        style={{ minHeight: 96, maxHeight: 200 }}
      />
    </>
  );
};
