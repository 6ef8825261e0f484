import type { Records } from '../records';
import { HOST_ID } from '../people/sample';
import { payOut, paydays } from './payouts';

/** The host's payouts so far. The first one came back, so the second brings its money too. */
export const samplePayouts = (marketplace: Records) =>
  paydays(marketplace).forEach((payday, index) => payOut(marketplace, HOST_ID, payday, index === 0));
