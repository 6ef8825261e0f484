import type { LoginParams } from '@/app/routes/login';
import type { SignInExtra } from '@/data/client/session/session';
import { CreatedFrom, CreatedPlatform } from '@/data/schema/createdFrom';
import { os } from '@/platform/os';

/** Tells the server where a sign-up or sign-in came from. */
export type SignUpAttribution = SignInExtra & { created_platform: CreatedPlatform };

export const createdPlatform = os === 'ios' ? CreatedPlatform.Ios : CreatedPlatform.Android;

export const signUpAttribution = (createdFrom?: CreatedFrom): SignUpAttribution => ({
  source: 'mobile app',
  created_platform: createdPlatform,
  created_from: createdFrom,
});

/** Where a sign-up began, by the parameters of its screen. */
export const signUpOrigin = ({ createdFrom, redirectTo }: NonNullable<LoginParams['SignIn']>) => {
  if (createdFrom) return createdFrom;
  const invited = redirectTo?.split('utm_source=')[1] === 'addpeople';
  return invited ? CreatedFrom.AddPeopleApp : CreatedFrom.AccountApp;
};
