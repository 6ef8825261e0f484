import type { AddressInfo } from 'node:net';
import { createMarketplaceServer } from '../server/http';
import { Marketplace } from '../server/marketplace';

/** A marketplace behind a server of its own, which keeps its address when it stops and starts again. */
export const startServer = async () => {
  const marketplace = new Marketplace();
  const open = async (port: number) => {
    const server = createMarketplaceServer(marketplace);
    await new Promise<void>((resolve) => server.listen(port, '127.0.0.1', resolve));
    return server;
  };
  let server = await open(0);
  const { port } = server.address() as AddressInfo;
  marketplace.address = `http://127.0.0.1:${port}`;
  return {
    marketplace,
    url: marketplace.address,
    stop: () => new Promise((resolve) => server.close(resolve)),
    start: async () => {
      server = await open(port);
    },
  };
};
