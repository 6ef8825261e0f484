/*
 * Checks over HTTP that a second upload under the same file name leaves the first one intact. Each
 * upload asks for a signed address, puts the bytes there and then attaches the file to spot 101 as
 * its host.
 */
import { startServer } from '../tests/server';
import { sessionToken } from './people/session';

test('two uploads of the same name become two photos of the spot, each with its own file', async () => {
  const { marketplace, url, stop } = await startServer();
  const host = marketplace.people.find(({ id }) => id === '2')!;
  const ask = async (query: string) => {
    const reply = await fetch(`${url}/graphql`, {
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
  const upload = async (body: string) => {
    const { signedUrl } = await ask(
      '{ signedUrl(fileName: "image.jpg", contentType: "image/jpeg", parentId: "101", parentType: SPOT) }',
    );
    const headers = { 'Content-Type': 'image/jpeg', 'x-amz-acl': 'public-read' };
    await fetch(signedUrl, { method: 'PUT', headers, body });
    const { createPhoto } = await ask(
      'mutation { createPhoto(photableId: "101", photableType: "Spot", filename: "image.jpg") { image } }',
    );
    return createPhoto.image;
  };

  // One after the other, because both wait under the same name until createPhoto has taken them.
  const addresses = [await upload('first'), await upload('second')];
  // The files are fetched from the running server, so this comes before the stop.
  const contents = await Promise.all(addresses.map(async (address) => (await fetch(address)).text()));
  await stop();
  expect(contents).toEqual(['first', 'second']);
  expect(marketplace.spots[0]?.photos.slice(-2).map(({ image }) => image)).toEqual(addresses);
});
