/*
 * Fits the phone number and its handlers into the shared `VerificationCard`, with the number
 * formatted for reading.
 */
import { getFormatNumber } from '@/data/rules/people/phoneNumbers';
import { Icons } from '@/icons/Icons';
import { VerificationCard } from './VerificationCard';

interface PhoneNumberVerifitationCardProps {
  phoneNumber?: string | null;
  loading: boolean;
  sentSuccessfully: boolean;
  onResendLinkPress: () => void;
  onEditPnoneNumberPress: () => void;
}

/**
 * Null, undefined and an empty text draw nothing, so the formatter only ever gets a number.
 * `sending` carries `loading` and `sentSuccessfully` through unchanged.
 */
export const PhoneNumberVerifitationCard = ({
  phoneNumber,
  onResendLinkPress,
  onEditPnoneNumberPress,
  ...sending
}: PhoneNumberVerifitationCardProps) =>
  phoneNumber ? (
    <VerificationCard
      {...sending}
      icon={<Icons.PhoneNumberAlertIcon />}
      title="Check your phone"
      text="We texted you a link to verify your phone number"
      receiver={getFormatNumber(phoneNumber)}
      onSendPress={onResendLinkPress}
      editTitle="Edit number"
      onEditPress={onEditPnoneNumberPress}
      narrowSpace={14}
    />
  ) : null;
