/*
 * Decides between the form and the empty state, and reports the opening. The form needs a known
 * user who is the visit's guest, and at least one change that is still allowed.
 */
import { useEffect, useEffectEvent } from 'react';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { send } from '@/data/analytics/send';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { useGetUser } from '@/data/operations/people/currentUser';
import { allowedChanges } from '@/data/rules/bookings/visitChangeStatus';
import { ChangeForm, type ChangeFormProps } from './ChangeForm';
import { EmptyState } from './EmptyState';

/** Changes a booked visit, as far as it still can be, and only for the guest who booked it. */
export const ModifyBookingScreen = (props: ChangeFormProps) => {
  const { reservation } = props;
  const { user, refetch } = useGetUser();
  const isOwner = !!user && user.id === reservation.user?.id;
  // As an effect event it reads the current props, while the empty dependency list below keeps it
  // to one run per mount.
  const open = useEffectEvent(() => {
    void send(() => refetch());
    crashlyticsLog({ screen: 'BookingModify', spotId: reservation.spot?.id, resId: reservation.id });
  });
  useEffect(() => open(), []);
  useOpeningReport({ view: 'visit_edit_view' });

  return isOwner && allowedChanges(reservation).any ? <ChangeForm {...props} /> : <EmptyState />;
};
