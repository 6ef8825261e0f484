/*
 * Loads a visit's invitation link on mount and shares it on a press, asking for it again if it is
 * not there. Presses are ignored during the first load, and the press itself runs under a lock.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { shareMessage } from '@/data/device/shareMessage';
import { useReservationInviteLink } from '@/data/operations/bookings/invitations';
import { Icons } from '@/icons/Icons';
import { IconTitle } from '@/ui/rows/IconTitle';
import { RegularP } from '@/ui/text/variants';
import { TouchableDashText } from '@/ui/touchables/TouchableDashText';

interface InviteLineProps {
  /**
   * The id is enough, so any object with one will do.
   */
  reservation: { id: string };
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
}

/** Shares the link with which others join a visit. */
export const InviteLine = ({ reservation, ...styles }: InviteLineProps) => {
  const { url, loading, refetch } = useReservationInviteLink(reservation.id);
  const { run } = useOneAtATime();
  const invite = async () => {
    // The first request for it may have failed.
    const link = url ?? (await refetch()).data?.reservation?.inviteGuestsLink;
    // A retry may still bring no link, and then nothing is shared.
    if (link) shareMessage(link);
  };
  return (
    <IconTitle {...styles}>
      <Icons.AddPersonIcon size={24} />
      <TouchableDashText onPress={() => !loading && void run(invite)}>
        <RegularP color="mediumGray">Invite people</RegularP>
      </TouchableDashText>
    </IconTitle>
  );
};
