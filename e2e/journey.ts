import { test as base } from '@playwright/test';
import type { Marketplace } from '../server/marketplace';
import { startServer } from '../tests/server';

interface Fixtures {
  /** The journey's own server, to which the page's app talks. */
  server: Awaited<ReturnType<typeof startServer>>;
  marketplace: Marketplace;
}

export const test = base.extend<Fixtures>({
  server: [
    async ({ page }, use) => {
      const server = await startServer();
      await page.addInitScript((address) => localStorage.setItem('fast:url', address), server.url);
      await use(server);
      await server.stop();
    },
    { auto: true },
  ],
  marketplace: ({ server }, provide) => provide(server.marketplace),
});

export { expect } from '@playwright/test';
