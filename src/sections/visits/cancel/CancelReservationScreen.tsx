/*
 * Offers to move a visit before it lets the guest cancel it. Cancelling goes through
 * `useCancelVisit`, which calls `leave` after the visit is cancelled. The page for moving the
 * visit gets the same `leave` as its `refetchReservation`, so both ways end alike.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { useLeave } from '@/flows/navigation/useLeave';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Button } from '@/ui/buttons/Button';
import { WideButton } from '@/ui/buttons/WideButton';
import { RegularP } from '@/ui/text/variants';
import { UnclearNotice } from '@/ui/feedback/UnclearNotice';
import { PageTitle } from '@/ui/text/PageTitle';
import { useCancelVisit } from './useCancelVisit';

/** The last step before a visit is cancelled: another day may do as well. */
export const CancelReservationScreen = ({ route, navigation }: GuestScreenProps<'CancelReservation'>) => {
  const { reservation } = route.params;
  const leave = useLeave(navigation);
  // `busy` is also true while another change of this visit is under way, so the cancel button can
  // show its loading state without having been pressed. `isUnclear` concerns the cancellation sent
  // from here, `isChangeUnclear` a change sent from elsewhere; the latter stays false while this
  // page's own cancellation runs.
  const { cancel, busy, disabled, isUnclear, isChangeUnclear } = useCancelVisit(reservation.id, leave);
  useOpeningReport({ view: 'visit_cancel_view' });

  // The notices stand above the scrolling part, so they can't be scrolled out of sight.
  return (
    <View style={styles.screen}>
      {isUnclear && <UnclearNotice question="the cancellation went through" />}
      {isChangeUnclear && <UnclearNotice question="your last change was saved" />}
      <ScrollView contentContainerStyle={styles.content}>
        <Icons.EditCalendarWithBackgoundIcon />
        <PageTitle align="center">Want to reschedule instead?</PageTitle>
        <RegularP align="center">
          You can reschedule your visit to any other day, completely for free.
        </RegularP>
        <Button
          title="Reschedule visit"
          onPress={() =>
            navigation.navigate('ReservationModify', {
              screen: 'ModifyBooking',
              // Nobody who has moved a visit wants to be asked again: a press too many would cancel it.
              params: { reservation, refetchReservation: leave },
            })
          }
        />
        <WideButton
          borderless
          title="Cancel visit"
          titleColor="alertError500"
          loading={busy}
          disabled={disabled}
          onPress={cancel}
        />
      </ScrollView>
    </View>
  );
};

/**
 * With `flexGrow` the content fills the screen and is centred, yet can still grow and scroll on a
 * small one.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
});
