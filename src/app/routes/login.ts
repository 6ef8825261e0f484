/*
 * Types the sign-in and sign-up screens. Most of them extend `SignUpStart`, so its fields can be
 * handed from one to the next and survive until the end.
 */
import type { CreatedFrom } from '@/data/schema/createdFrom';
import type { Params } from './params';

type SignUpStart = {
  /** Opened as a sheet over a guest's screen. */
  modalMode?: boolean;
  createdFrom?: CreatedFrom;
  /** An address to open afterwards. */
  redirectTo?: string;
};

export type LoginParams = {
  SignIn: Params<SignUpStart & { notice?: string }>;
  SignUpTest: Params;
  SignUpSocials: Params<SignUpStart & { fromHost?: boolean; onboarding?: boolean }>;
  SignUpEmail: Params<SignUpStart & { fromHost?: boolean }>;
  ForgotPassword: Params<SignUpStart>;
  /**
   * The address is required, so this route needs parameters.
   */
  EmailSent: Params<SignUpStart & { email: string }>;
  ChangePassword: Params<{ reset_password_token?: string }>;
  ChangeSuccess: Params;
};
