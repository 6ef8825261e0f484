/*
 * Tells that the new password is set and leads to the sign-in. It gives AuthNotice no onClose, so
 * the page has no close header and its one button is the way on.
 */
import type { LoginParams } from '@/app/routes/login';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Button } from '@/ui/buttons/Button';
import { AuthNotice } from './AuthNotice';

export const ChangeSuccessScreen = ({ navigation }: GuestScreenProps<'ChangeSuccess', LoginParams>) => (
  <AuthNotice
    icon={<Icons.CheckmarkIcon size={72} color={Palette.primaryGreen500} />}
    title="Your password has been changed successfully"
    text="Please go to the sign in page and try again with your new password."
  >
    <Button title="Sign in" onPress={() => navigation.navigate('SignIn')} />
  </AuthNotice>
);
