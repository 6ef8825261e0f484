/*
 * Draws the stack of screens for signing in, signing up and handling passwords. It waits until the
 * current user has been looked up, showing a loader meanwhile, and then lets `firstLoginScreen`
 * choose where the stack begins. The table holds functions, so the module of a screen is required
 * when its route is first opened.
 */
import { useGetUser } from '@/data/operations/people/currentUser';
import { defaultHeaderOptions, noHeaderOptions, webViewOptions } from '@/flows/headers/headerOptions';
import { Loader } from '@/ui/feedback/Loader';
import { pageOrSheet } from '../headers/pageOrSheet';
import type { LoginParams } from '../routes/login';
import { firstLoginScreen } from './firstScreens';
import { type RouteTable, Stack } from './Stack';

const ROUTES: RouteTable<LoginParams> = {
  SignIn: {
    screen: () => require('@/sections/auth/sign-in/SignInScreen').SignInScreen,
    options: pageOrSheet(defaultHeaderOptions),
  },
  SignUpTest: {
    screen: () => require('@/sections/auth/sign-up/SignUpTest').SignUpTest,
    options: defaultHeaderOptions,
  },
  SignUpSocials: {
    screen: () => require('@/sections/auth/sign-up/SignUpSocialsScreen').SignUpSocialsScreen,
    options: pageOrSheet(defaultHeaderOptions),
  },
  SignUpEmail: {
    screen: () => require('@/sections/auth/sign-up/SignUpEmailScreen').SignUpEmailScreen,
    options: pageOrSheet(defaultHeaderOptions),
  },
  ForgotPassword: {
    screen: () => require('@/sections/auth/passwords/ForgotPasswordScreen').ForgotPasswordScreen,
    options: pageOrSheet(defaultHeaderOptions),
  },
  EmailSent: {
    screen: () => require('@/sections/auth/passwords/EmailSentScreen').EmailSentScreen,
    options: webViewOptions,
  },
  ChangePassword: {
    screen: () => require('@/sections/auth/passwords/ChangePasswordScreen').ChangePasswordScreen,
    options: defaultHeaderOptions,
  },
  ChangeSuccess: {
    screen: () => require('@/sections/auth/passwords/ChangeSuccessScreen').ChangeSuccessScreen,
    options: noHeaderOptions,
  },
};

export const LoginNavigator = () => {
  const { user, loading } = useGetUser();
  // The stack must not mount before the user is known. A navigator reads `initialRouteName` when
  // it builds its first state, so a name that arrived later would not move it to another screen.
  if (loading) return <Loader />;
  return <Stack routes={ROUTES} initialRouteName={firstLoginScreen(user)} />;
};
