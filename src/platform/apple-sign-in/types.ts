export interface AppleAccount {
  /** Apple's own lasting name for the person. */
  user: string;
  identityToken: string;
  // Apple tells these with the first sign-in only.
  email?: string | null;
  givenName?: string | null;
  familyName?: string | null;
}

export interface AppleSignIn {
  /** Whether the system has it. */
  isOffered: boolean;
  /** Gives nothing when the person cancels. */
  signIn: () => Promise<AppleAccount | undefined>;
}
