export interface GoogleClients {
  /** Google's name for the app on iPhones. */
  iosClientId: string;
  /** Google's name for the marketplace's server, which takes the code. */
  webClientId: string;
}

export interface GoogleSignIn {
  /**
   * Lets the person choose an account. Gives a code for the server, or nothing when the person cancels. With `scopes`
   * the code opens more than the account's name and address.
   */
  signIn: (clients: GoogleClients, scopes?: readonly string[]) => Promise<string | undefined>;
}
