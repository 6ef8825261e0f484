/*
 * Shows the outcome of an email confirmation by giving `Landing` an icon, a wording and a check.
 */
import type { CurrentUser } from '@/data/operations/people/currentUser';
import type { Navigation } from '@/flows/navigation/types';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Landing } from './Landing';

/**
 * `emailVerified` alone isn't enough: while another address waits for confirmation, the result is
 * false.
 */
const isVerified = ({ emailVerified, unconfirmedEmail }: CurrentUser) => !!emailVerified && !unconfirmedEmail;

export const ConfirmationScreen = ({ navigation }: { navigation: Navigation }) => (
  <Landing
    navigation={navigation}
    icon={<Icons.EnvelopeIcon size={72} color={Palette.primaryGreen500} />}
    subject="email address"
    isVerified={isVerified}
  />
);
