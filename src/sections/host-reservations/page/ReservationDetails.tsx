/*
 * Lays out the whole page of a reservation, from the guest at the top to help at the bottom. What
 * shows depends on whether the visit is canceled, whether the full record has been read and which
 * change the parent allows. Presses on the page's own rows and buttons go out through `actions`
 * and `openCancel`, so the parent stays in charge of where they lead.
 */
import pluralize from 'pluralize';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type HostReservation, useTotalCountReservations } from '@/data/operations/bookings/hostReservations';
import type { Known } from '@/data/operations/records';
import type { HostVisitStatus } from '@/data/rules/bookings/hostVisitStatus';
import { reservationDayAndTimeFormatted } from '@/data/rules/bookings/visitTimes';
import { ModalsName } from '@/flows/named-modals/ModalsName';
import { BannerAboutOthersRules } from '@/flows/rules/BannerAboutOthersRules';
import { HostRulesShared } from '@/flows/rules/HostRulesShared';
import { AmenityIcons } from '@/icons/AmenityIcons';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { InvitePeople } from '@/sections/booking/invite/InvitePeople';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Divider } from '@/ui/layout/Divider';
import { Row } from '@/ui/layout/Row';
import { IconTextChevron } from '@/ui/rows/IconTextChevron';
import { RegularP, RegularS1, SemiBoldM2 } from '@/ui/text/variants';
import type { HostChange } from '../cancel/useHostChange';
import { GuestReview } from '../rating/GuestReview';
import { EarningsRows } from './EarningsRows';
import { FirstGuestBanner } from './FirstGuestBanner';
import { GuestRow } from './GuestRow';
import { GuestWishes } from './GuestWishes';
import { HostHelp } from './HostHelp';
import type { ReservationActions } from './reservationActions';
import { SafetyWarning } from './SafetyWarning';
import { StatusChip } from './StatusChip';

/**
 * `extras` are those the spot offers. They are merely counted, so their shape doesn't matter here;
 * the booked ones come from the reservation.
 */
interface ReservationSpot {
  title?: string | null;
  timezone?: string | null;
  extras?: readonly unknown[] | null;
}

interface ReservationDetailsProps {
  /**
   * The caller has to make sure of both `date` and `length`, as HostReservationScreen does with
   * hasTimes, since the visit's day and time are formatted from them.
   */
  reservation: Known<HostReservation> & { date: string; length: number };
  /**
   * Without a `timezone` the text for day and time is left out, though its icon still shows.
   */
  spot: ReservationSpot | null | undefined;
  status: HostVisitStatus | undefined;
  actions: ReservationActions;
  /** How the guest can be given the money back, if at all. */
  change: HostChange | undefined;
  /**
   * Gets 'refund' from the earnings and 'cancel' from the row near the end. As `change` has one
   * value at a time, the two are not offered together.
   */
  openCancel: (change: HostChange) => void;
}

/**
 * The box around the icon is 24 wide whatever the icon's size, so the text beside the paw of 20
 * starts in line with that beside the calendar of 24.
 */
const Fact = ({ icon, children }: { icon: ReactNode; children: ReactNode }) => (
  <Row self="stretch" style={styles.fact}>
    <View style={styles.icon}>{icon}</View>
    <RegularP flex={1}>{children}</RegularP>
  </Row>
);

/** All that a host may want to know of a reservation and do with it. */
export const ReservationDetails = ({
  reservation,
  spot,
  status,
  actions,
  change,
  openCancel,
}: ReservationDetailsProps) => {
  // A canceled reservation shows `guestNote` and the others show `note`, so both are needed.
  const { id, user, date, length, quantity, note, guestNote, extras, netToHost } = reservation;
  // Exactly 1 brings the banner for the first guest. While the count is not known, it stays away.
  const { totalCount } = useTotalCountReservations();
  // An undefined status counts as not canceled, so the calendar button and the invitation are
  // shown then too.
  const isCanceled = status === 'Canceled';
  // A list or a calendar knows neither the extras nor the fees.
  const isRead = extras !== undefined;
  // `openChat` takes the name of the place it was pressed in, so the two calls below each pass
  // their own.
  const { openChat, openProfile, openGuest, openSupport, openEarnings, addToCalendar } = actions;

  // Extras reach GuestWishes in three ways. If the spot offers two and the guest took none, a
  // record that has been read gives an empty list, and the page says so; before it is read, or if
  // the spot offers none, undefined hides the part. The earnings wait for the same reading, and
  // the refund row with them, whereas canceling depends on `change` alone.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <GuestRow
        guest={user}
        openProfile={openProfile}
        openChat={() => openChat('TouchableOpacity tag')}
        openGuest={openGuest}
      />
      <GuestReview reservation={reservation} status={status} showComment showDivider />
      <Fact icon={<Icons.CalendarClockIcon size={24} color={Palette.deepGray} />}>
        {spot?.timezone && reservationDayAndTimeFormatted({ date, length, spot })}
      </Fact>
      <StatusChip item={reservation} status={status} />
      {!isCanceled && (
        <SecondaryButton title="Add to phone calendar" onPress={addToCalendar} style={styles.calendar} />
      )}
      <Fact icon={<Icons.SpotIcon />}>{spot?.title}</Fact>
      <Fact icon={<AmenityIcons.AnimalPrint size={20} color={Palette.deepGray} />}>
        {pluralize('dog', quantity ?? 0, true)}
      </Fact>
      <SafetyWarning />
      {!isCanceled && <InvitePeople reservation={reservation} hostMode />}
      <GuestWishes
        note={isCanceled ? guestNote : note}
        extras={isRead && spot?.extras?.length ? (extras ?? []) : undefined}
      />
      {!isCanceled && totalCount === 1 && <FirstGuestBanner openChat={() => openChat('FirstGuestBanner')} />}
      {!isCanceled && isRead && (
        <EarningsRows
          id={id}
          netToHost={netToHost}
          openEarnings={openEarnings}
          openRefund={change === 'refund' ? () => openCancel('refund') : undefined}
        />
      )}
      <SemiBoldM2>Fennock hosting safety rules</SemiBoldM2>
      <HostRulesShared />
      <BannerAboutOthersRules bannerAbout={ModalsName.GuestRules} />
      {change === 'cancel' && (
        <View>
          <Divider />
          <IconTextChevron
            icon={<Icons.CalendarCancelIcon size={24} color={Palette.alertError500} />}
            title="Cancel reservation"
            textColor="alertError500"
            onPress={() => openCancel('cancel')}
          />
        </View>
      )}
      <HostHelp openSupport={openSupport} />
      <RegularS1 color="mediumGray">Reservation ID: {id}</RegularS1>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 24, padding: 16, paddingBottom: 40 },
  fact: { gap: 16 },
  icon: { alignItems: 'center', width: 24 },
  calendar: { alignSelf: 'flex-start' },
});
