/*
 * Starting and preparing do nothing here, as the test sheet is built when it is presented.
 */
import { dismissTestCardSheet, presentTestCardSheet } from './testCardSheet';
import type { Payments } from './types';

export const payments: Payments = {
  start: async () => undefined,
  prepareCardSheet: async () => undefined,
  presentCardSheet: presentTestCardSheet,
  dismissCardSheet: dismissTestCardSheet,
};
