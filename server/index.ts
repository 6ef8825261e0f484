import { createMarketplaceServer } from './http';
import { Marketplace } from './marketplace';

const port = Number(process.env.MARKETPLACE_PORT ?? 4000);
// Only this machine reaches it, unless a setting says otherwise (a phone on the same network needs that).
const host = process.env.MARKETPLACE_HOST ?? '127.0.0.1';

createMarketplaceServer(new Marketplace()).listen(port, host, () => {
  console.log(`Marketplace server: http://${host}:${port}`);
});
