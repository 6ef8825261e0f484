import { createMarketplaceServer } from './http';
import type { Mail } from './people/confirmations';
import { Marketplace } from './marketplace';

const port = Number(process.env.MARKETPLACE_PORT ?? 4000);
// Only this machine reaches it, unless a setting says otherwise (a phone on the same network needs that).
const host = process.env.MARKETPLACE_HOST ?? '127.0.0.1';

const marketplace = new Marketplace();
createMarketplaceServer(marketplace).listen(port, host, () => {
  console.log(`Marketplace server: http://${host}:${port}`);
});

const printMail = async () => {
  for await (const { to, text } of marketplace.follow<Mail>('mail')) console.log(`Mail to ${to}: ${text}`);
};
void printMail();
