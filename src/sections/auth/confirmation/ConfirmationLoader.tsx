/*
 * Picks the confirmation page by the token in the route, with the email token first, and shows a
 * loader while the user is loading. Without a token it draws nothing.
 */
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { useGetUser } from '@/data/operations/people/currentUser';
import { Loader } from '@/ui/feedback/Loader';
import { ConfirmationScreen } from './ConfirmationScreen';
import { PhoneNumberConfirmationScreen } from './PhoneNumberConfirmationScreen';

/** The token's name tells what was confirmed. */
export const ConfirmationLoader = ({ route, navigation }: GuestScreenProps<'ConfirmationLoader'>) => {
  const { loading } = useGetUser();
  const { confirmation_token, sms_confirmation_token } = route.params ?? {};
  if (loading) return <Loader />;
  // Another link is another try.
  if (confirmation_token) return <ConfirmationScreen key={confirmation_token} navigation={navigation} />;
  // A changed key makes React mount a new page, so the result of an earlier token isn't carried
  // over.
  return sms_confirmation_token ? (
    <PhoneNumberConfirmationScreen key={sms_confirmation_token} navigation={navigation} />
  ) : null;
};
