/*
 * Shows the outcome of a phone number confirmation on the shared `Landing` page, with its own
 * icon, wording and check.
 */
import type { CurrentUser } from '@/data/operations/people/currentUser';
import type { Navigation } from '@/flows/navigation/types';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Landing } from './Landing';

/**
 * False while another number waits for confirmation, even if `phoneNumberVerified` is true.
 */
const isVerified = ({ phoneNumberVerified, unconfirmedPhoneNumber }: CurrentUser) =>
  !!phoneNumberVerified && !unconfirmedPhoneNumber;

export const PhoneNumberConfirmationScreen = ({ navigation }: { navigation: Navigation }) => (
  <Landing
    navigation={navigation}
    icon={<Icons.PhoneNumberAlertIcon size={72} color={Palette.primaryGreen500} />}
    subject="phone number"
    isVerified={isVerified}
  />
);
