export interface FacebookProfile {
  firstname?: string;
  lastname?: string;
  email?: string;
}

export interface FacebookSignIn {
  /** Ends Facebook's own session in the app, which the next sign-in would take up again. */
  signOut: () => void;
  /** Gives an access token, or nothing when the person cancels. */
  signIn: () => Promise<string | undefined>;
  profile: (accessToken: string) => Promise<FacebookProfile>;
}
