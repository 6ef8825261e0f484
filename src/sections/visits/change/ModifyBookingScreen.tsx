import { useEffect, useEffectEvent } from 'react';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { send } from '@/data/analytics/send';
import { useOpeningReport } from '@/data/analytics/useOpeningReport';
import { useGetUser } from '@/data/operations/currentUser';
import { ChangeForm, type ChangeFormProps } from './ChangeForm';
import { EmptyState } from './EmptyState';
import { allowedChanges } from './reservationStatus';

/** Changes a booked visit, as far as it still can be. */
export const ModifyBookingScreen = (props: ChangeFormProps) => {
  const { reservation } = props;
  const { refetch } = useGetUser();
  const open = useEffectEvent(() => {
    void send(() => refetch());
    crashlyticsLog({ screen: 'BookingModify', spotId: reservation.spot?.id, resId: reservation.id });
  });
  useEffect(() => open(), []);
  useOpeningReport({ view: 'visit_edit_view' });

  return allowedChanges(reservation).any ? <ChangeForm {...props} /> : <EmptyState />;
};
