export interface GoogleClients {
  /** Google's name for the app on iPhones. */
  iosClientId: string;
  /** Google's name for the marketplace's server, which takes the code. */
  webClientId: string;
}

export interface GoogleSignIn {
  /** Lets the person choose an account. Gives a code for the server, or nothing when the person cancels. */
  signIn: (clients: GoogleClients) => Promise<string | undefined>;
}
