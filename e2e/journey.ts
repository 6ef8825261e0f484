import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { test as base } from '@playwright/test';
import { createMarketplaceServer } from '../server/http';
import { Marketplace } from '../server/marketplace';

interface Fixtures {
  /** The journey's own marketplace; the page's app talks to it. */
  marketplace: Marketplace;
}

export const test = base.extend<Fixtures>({
  marketplace: [
    async ({ page }, use) => {
      const marketplace = new Marketplace();
      const server: Server = createMarketplaceServer(marketplace);
      await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
      const url = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
      await page.addInitScript((address) => localStorage.setItem('fast:url', address), url);
      await use(marketplace);
      server.closeAllConnections();
      server.close();
    },
    { auto: true },
  ],
});

export { expect } from '@playwright/test';
