import type { AddressInfo } from 'node:net';
import { createMarketplaceServer } from './http';
import { Marketplace } from './marketplace';
import { sessionToken } from './people/session';

test('two uploads of the same name become two photos of the spot, each with its own file', async () => {
  const marketplace = new Marketplace();
  const server = createMarketplaceServer(marketplace);
  await new Promise<void>((resolve) => server.listen(0, resolve));
  const host = marketplace.people.find(({ id }) => id === '2');
  if (!host) throw new Error('The sample has a host.');

  const ask = async (query: string) => {
    const reply = await fetch(`http://localhost:${(server.address() as AddressInfo).port}/graphql`, {
      method: 'POST',
      headers: {
        'Content-Type': 'application/json',
        'X-USER-EMAIL': host.uuid,
        'X-USER-TOKEN': sessionToken(host),
      },
      body: JSON.stringify({ query }),
    });
    return (await reply.json()).data;
  };
  const upload = async (content: string) => {
    const { signedUrl } = await ask(
      '{ signedUrl(fileName: "image.jpg", contentType: "image/jpeg", parentId: "101", parentType: SPOT) }',
    );
    await fetch(signedUrl, { method: 'PUT', headers: { 'Content-Type': 'image/jpeg' }, body: content });
    const { createPhoto } = await ask(
      'mutation { createPhoto(photableId: "101", photableType: "Spot", filename: "image.jpg") { image } }',
    );
    return createPhoto.image;
  };

  const addresses = [await upload('first'), await upload('second')];
  const contents = await Promise.all(addresses.map(async (address) => (await fetch(address)).text()));
  expect(contents).toEqual(['first', 'second']);
  expect(marketplace.spots[0]?.photos.slice(-2).map(({ image }) => image)).toEqual(addresses);
  server.close();
});
