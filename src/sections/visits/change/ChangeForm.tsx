/*
 * Lays out the page on which a guest alters a booked visit. `useVisitChange` holds the draft; the
 * fields read their values from it and hand new ones back through its setters. `useSaveChange`
 * takes the same draft together with the outcome callbacks and gives the footer button its title,
 * state and press handler. `ChangePrice` and `ChangeOptions` receive that draft too, so fields,
 * price and saving share one state. Day and start time are chosen on a page of their own, which
 * reports back through a callback.
 */
import { StyleSheet, View } from 'react-native';
import type { ReservationModifyParams } from '@/app/routes/reservationModify';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { formattedAvailableDate } from '@/data/rules/bookings/checkout';
import { CANCEL_HOURS, MINUTES_TO_EXTEND } from '@/data/rules/constants';
import { Palette } from '@/palette';
import { KeyboardScrollView } from '@/platform/keyboard';
import { UnclearNotice } from '@/ui/feedback/UnclearNotice';
import type { Visit } from '@/sections/booking/visit';
import { FooterButton } from '@/ui/buttons/FooterButton';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { Loader } from '@/ui/feedback/Loader';
import { DateField } from '@/ui/fields/DateField';
import { Labeled } from '@/ui/fields/Labeled';
import { Row } from '@/ui/layout/Row';
import { LabeledSelect } from '@/ui/pickers/LabeledSelect';
import { RegularS1 } from '@/ui/text/variants';
import { ChangeOptions } from './ChangeOptions';
import { ChangePrice } from './ChangePrice';
import { type ChangeOutcomes, useSaveChange } from './useSaveChange';
import { useVisitChange } from './useVisitChange';

/**
 * The outcome callbacks are part of the props, so that whoever opens the form decides what follows
 * a save. The form itself only collects them as `outcomes` and passes them on to `useSaveChange`.
 */
export interface ChangeFormProps extends ChangeOutcomes {
  reservation: Visit;
  navigation: GuestScreenProps<'ModifyBooking', ReservationModifyParams>['navigation'];
}

/** A booked visit with what can be changed of it, and what that costs. */
export const ChangeForm = ({ reservation, navigation, ...outcomes }: ChangeFormProps) => {
  const change = useVisitChange(reservation);
  const { visit, allowed, time, dogs, availability, preview } = change;
  const { title, save, isSaving, isUnclear, disabled } = useSaveChange(change, outcomes);
  // Date, duration and dogs are locked while times or a price are being fetched, so that no second
  // choice is made on top of an answer still under way. The note and the extras don't look at this
  // flag.
  const isAsking = availability.loading || preview.loading;

  // Passes the draft's own setter along as `updateSelectedTime`. The time page calls it on "Apply"
  // and then goes back, so this form must stay mounted beneath it. `onlyAdd` travels as
  // `onlyExtendLength`, which leaves out lengths shorter than the visit's present one. A visit
  // without a spot sends an empty `spotId`.
  const changeTime = () =>
    navigation.navigate('ModifyBookingTime', {
      canChangeDate: true,
      onlyExtendLength: allowed.onlyAdd,
      spotId: visit.spot?.id ?? '',
      reservationId: visit.id,
      selectedOptions: time,
      updateSelectedTime: change.setTime,
    });

  // Until the preview has settled, the loader takes the place of the whole form, footer included.
  // This return has to stay below the hooks, since React needs them to run in the same order on
  // each render.
  if (!preview.settled) return <Loader />;
  return (
    <View style={styles.screen}>
      <KeyboardScrollView>
        {/* What is saved stays as it was when the button was pressed. */}
        <View style={[styles.content, isSaving && styles.inert]}>
          <View style={styles.note}>
            <RegularS1>
              Modify time or date up to {CANCEL_HOURS} hours prior. Extend, add dogs, or add extras up to{' '}
              {MINUTES_TO_EXTEND} minutes after. Only available dates and times appear as options.
            </RegularS1>
          </View>
          <Labeled label="Date and time">
            <DateField
              value={formattedAvailableDate(time)}
              disabled={!allowed.move || isAsking}
              onPress={changeTime}
            />
          </Labeled>
          <Row self="stretch" items="flex-start" style={styles.pickers}>
            <View style={styles.picker}>
              <LabeledSelect
                label="Duration"
                items={change.lengths}
                value={time.length}
                disabled={isAsking}
                onChange={(length) => length && change.setLength(length)}
              />
            </View>
            <View style={styles.picker}>
              <LabeledSelect
                label="Dogs"
                items={change.dogOptions}
                value={dogs}
                disabled={isAsking}
                onChange={(count) => count && change.setDogs(count)}
              />
            </View>
          </Row>
          {availability.error && (
            <LoadFailure
              text="The available times couldn’t be loaded."
              onRetryPress={() => void availability.refetch()}
            />
          )}
          <ChangePrice change={change} reservation={reservation} />
          <ChangeOptions change={change} />
          <View style={styles.notice}>
            <RegularS1>
              Any difference in total will be charged or refunded to your card when the change is saved.
            </RegularS1>
          </View>
        </View>
      </KeyboardScrollView>
      {isUnclear && <UnclearNotice question="your change was saved" />}
      <FooterButton
        title={title}
        loading={isSaving || availability.loading}
        disabled={disabled}
        onPress={save}
      />
    </View>
  );
};

/**
 * `inert` turns off touches for the whole content while a save is running. The footer button lies
 * outside that view and depends on its own `loading` and `disabled` instead.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { gap: 16, padding: 16, paddingBottom: 24 },
  inert: { pointerEvents: 'none' },
  note: { padding: 12, borderRadius: 8, backgroundColor: Palette.showWhite },
  pickers: { gap: 16 },
  picker: { flex: 1 },
  notice: { padding: 12, borderWidth: 1, borderRadius: 4, borderColor: Palette.secondaryBlue500 },
});
