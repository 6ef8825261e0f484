import { showAlert } from './alert';

/** Asks in the place of another service's dialog whether to sign in with its one account. */
export const askStandIn = (service: string, person: string) =>
  new Promise<boolean>((resolve) => {
    showAlert(
      `Sign in with ${service}`,
      `A stand-in for ${service}'s own dialog: it signs in ${person}, a sample person of the local server.`,
      [
        { text: 'Cancel', style: 'cancel', onPress: () => resolve(false) },
        { text: 'Continue', onPress: () => resolve(true) },
      ],
    );
  });
