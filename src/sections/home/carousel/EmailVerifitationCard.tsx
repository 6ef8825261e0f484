/*
 * Fits the email address and its handlers into the shared `VerificationCard`.
 */
import { Icons } from '@/icons/Icons';
import { VerificationCard } from './VerificationCard';

interface EmailVerifitationCardProps {
  email?: string | null;
  loading: boolean;
  sentSuccessfully: boolean;
  onSendLinkPress: () => void;
  onEditEmailPress: () => void;
}

/**
 * `sending` gathers the props not named here, `loading` and `sentSuccessfully`, and passes them on
 * as they are.
 */
export const EmailVerifitationCard = ({
  email,
  onSendLinkPress,
  onEditEmailPress,
  ...sending
}: EmailVerifitationCardProps) => (
  <VerificationCard
    {...sending}
    icon={<Icons.EnvelopeIcon />}
    title="Check your inbox"
    text="We emailed you a link to verify your email address"
    receiver={email}
    onSendPress={onSendLinkPress}
    editTitle="Edit email"
    onEditPress={onEditEmailPress}
    narrowSpace={18}
  />
);
