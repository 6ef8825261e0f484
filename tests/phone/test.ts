import { test as base, expect } from '@playwright/test';
import { startServer } from '../server';
import type { Os } from './native/engine';
import { Phone } from './phone';

interface Fixtures {
  /** The journey's own server, to which the phone's app talks. */
  server: Awaited<ReturnType<typeof startServer>>;
  phone: Phone;
}

export const test = base.extend<Fixtures>({
  // oxlint-disable-next-line eslint/no-empty-pattern -- Playwright reads what a fixture needs from there.
  server: async ({}, provide) => {
    const server = await startServer();
    await provide(server);
    await server.stop();
  },
  phone: async ({ server }, provide, { project }) => {
    const phone = new Phone(project.name as Os, server.url);
    await phone.start();
    await provide(phone);
    phone.stop();
    expect(phone.faults).toEqual([]);
  },
});

/** From a page that offers it. */
export const signIn = async (phone: Phone, email: string) => {
  await phone.press('Sign in');
  await phone.type('loginField', email);
  await phone.type('passwordField', 'walkies');
  await phone.press('submitButton');
};

export { expect } from '@playwright/test';
