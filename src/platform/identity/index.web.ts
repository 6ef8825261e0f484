/*
 * Asks in an alert and settles its promise by the button pressed: cancelling resolves at once,
 * handing in waits for the server's answer.
 */
import { showAlert } from '../alert';
import type { PresentIdentitySheet } from './types';

/** Stands in for the service's own sheet, which exists on phones only. */
export const presentIdentitySheet: PresentIdentitySheet = ({ ephemeralKeySecret, standInUrl }) =>
  new Promise((resolve, reject) => {
    const handIn = async () => {
      const body = JSON.stringify({ ephemeralSecret: ephemeralKeySecret });
      // After 30 seconds without an answer `fetch` rejects, and so does the sheet's promise;
      // 'FlowFailed' is only for a reply with an error status.
      const signal = AbortSignal.timeout(30_000);
      const { ok } = await fetch(standInUrl, { method: 'POST', body, signal });
      return ok ? 'FlowCompleted' : 'FlowFailed';
    };
    // The promise stays open until one of the two buttons is pressed.
    showAlert('Verify your identity', 'This is a test: nobody looks at any papers.', [
      { text: 'Cancel', style: 'cancel', onPress: () => resolve('FlowCanceled') },
      { text: 'Hand in papers', onPress: () => void handIn().then(resolve, reject) },
    ]);
  });
