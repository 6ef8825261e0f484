/*
 * Leads a guest from a spot either to the checkout or to a chat with its host. A booking first
 * meets the safety check, which may park its origin in openFrom, and then the sign-in gate. A
 * question to the host meets the gate first, then the check of whether this guest may write. The
 * state of both sheets is kept here and returned with its setters, so the screen can show and
 * close them.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { GuestParams } from '@/app/routes/guest';
import { attempt } from '@/data/analytics/attempt';
import { crashlyticsLog } from '@/data/analytics/crashReports';
import { useGetChannelSimple } from '@/data/operations/chat/chatChannels';
import { useGetUser } from '@/data/operations/people/currentUser';
import type { Spot } from '@/data/operations/records';
import type { useGetSpot } from '@/data/operations/spots/spots';
import { isShowSafetyModal } from '@/data/rules/spots/safety';
import { CreatedFrom } from '@/data/schema/createdFrom';
import { With } from '@/data/schema/enumerations';
import { openCheckoutRoamcard } from '@/flows/membership-offer/openCheckoutRoamcard';
import { useSignInGate } from '@/flows/sign-in/useSignInGate';
import { checkEligibility } from './checkEligibility';

/** The ways from a spot's screens to a booking and to its host, with the two sheets that may stand in between. */
export const useBookingActions = (spot: Spot, refetchSpot: ReturnType<typeof useGetSpot>['refetch']) => {
  const navigation = useNavigation<NavigationProp<GuestParams>>();
  const { user } = useGetUser();
  const { getChannel } = useGetChannelSimple();
  const withAccount = useSignInGate();
  /** Where the booking began that waits behind the safety warning. */
  const [openFrom, setOpenFrom] = useState<CreatedFrom | null>(null);
  const [verifyOpen, setVerifyOpen] = useState(false);

  const continueBooking = (createdFrom: CreatedFrom) =>
    withAccount(createdFrom, (guest) => openCheckoutRoamcard(navigation, guest, spot, createdFrom));

  // Nothing is opened while the warning stands: the origin is kept so that continueBooking can
  // later be called with the same value.
  const openCalendar = (createdFrom: CreatedFrom) => {
    if (isShowSafetyModal(spot, spot.hasBookedBefore)) setOpenFrom(createdFrom);
    else continueBooking(createdFrom);
  };

  const openChat = async (afterSignIn: boolean) => {
    const { id } = spot;
    const hostId = spot.host?.id;
    // After a sign-in the spot in this closure is still the one from before it, so hasBookedBefore
    // is read afresh.
    const current = afterSignIn ? (await refetchSpot()).data?.spot : spot;
    // Checked from left to right: a verified number or an earlier booking is enough, and
    // checkEligibility is called only when both are lacking. It gets the setter of the
    // verification sheet as its callback.
    const mayMessage =
      // Of someone who has just signed in, the server knows the number.
      user?.phoneNumberVerified ||
      current?.hasBookedBefore ||
      (await checkEligibility({ getChannel, spotId: id, userId: hostId, callback: setVerifyOpen }));
    if (!mayMessage) return;
    navigation.navigate('SingleChat', {
      spot_id: id,
      chat_member_id: hostId,
      opened_from: afterSignIn ? 'SpotDetailsScreen/openLoginWithPostActions' : 'SpotDetailsScreen',
      chatType: With.Spot,
    });
  };

  // The gate tells whether the guest had to sign in first, which decides if openChat reads the
  // spot again.
  const askHost = () => {
    if (!user?.id) crashlyticsLog(`openAskHost spotId: ${spot.id}, no auth`);
    withAccount(CreatedFrom.AppMessage, (_, afterSignIn) => void attempt(() => openChat(afterSignIn)));
  };

  return { openCalendar, continueBooking, askHost, openFrom, setOpenFrom, verifyOpen, setVerifyOpen };
};
