import type { useGetChannelSimple } from '@/data/operations/chat/chatChannels';

interface EligibilityCheck {
  getChannel: ReturnType<typeof useGetChannelSimple>['getChannel'];
  spotId: string;
  /** The host. */
  userId?: string;
  /** Called with true when the guest may not write yet. */
  callback?: (notEligible: boolean) => void;
}

/** Whether the guest may write to a spot's host, as the server knows it now. A failed check lets them through. */
export const checkEligibility = async ({ getChannel, spotId, userId, callback }: EligibilityCheck) => {
  try {
    const { data } = await getChannel({ variables: { spotId, userId }, fetchPolicy: 'network-only' });
    if (data?.me?.phoneNumberVerified || data?.me?.channelV2?.hasManualMessage) return true;
  } catch (error) {
    console.error('Error checking eligibility:', error);
    return true;
  }
  callback?.(true);
  return false;
};
