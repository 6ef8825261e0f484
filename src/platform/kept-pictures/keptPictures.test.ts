/*
 * Runs `keepPicture` against a started server, with a map in memory in place of the device's disk.
 * Failed downloads come first, to show that they leave nothing under the final name, and then a
 * whole one, which must answer the last call too.
 */
import { errorPage, halfAPicture } from '../../../server/people/highlightPicture';
import { HOST_ID } from '../../../server/people/sample';
import { sessionToken } from '../../../server/people/session';
import { find } from '../../../server/refusal';
import { startServer } from '../../../tests/server';
import { keepPicture } from './index';

/**
 * Jest lifts `jest.mock` above the other code and lets its factory use outer variables whose names
 * begin with "mock".
 */
const mockDisk = new Map<string, Uint8Array>();

jest.mock('expo-file-system', () => ({
  Paths: { document: 'documents' },
  File: class {
    uri: string;
    constructor(folder: string, name: string) {
      this.uri = `${folder}/${name}`;
    }
    get exists() {
      return mockDisk.has(this.uri);
    }
    create() {
      mockDisk.set(this.uri, new Uint8Array());
    }
    write(bytes: Uint8Array) {
      mockDisk.set(this.uri, bytes);
    }
    delete() {
      mockDisk.delete(this.uri);
    }
    async move({ uri }: { uri: string }) {
      mockDisk.set(uri, mockDisk.get(this.uri)!);
      mockDisk.delete(this.uri);
    }
  },
}));

test('only a whole picture is kept, and asked for no second time', async () => {
  const { marketplace, url, stop } = await startServer();
  const host = find(marketplace.people, HOST_ID);
  const headers = { 'X-USER-EMAIL': host.uuid, 'X-USER-TOKEN': sessionToken(host) };
  const request = jest.fn(async () => ({ url: `${url}/communities/7`, headers }));
  const share = () => keepPicture('7.jpg', request);

  marketplace.mishaps.set('GET /communities/', errorPage, halfAPicture, 'failure');
  // One after the other, so that each call meets one of the three mishaps.
  for (const _ of [1, 2, 3]) await expect(share()).rejects.toThrow();
  expect(mockDisk.has('documents/7.jpg')).toBe(false);

  expect(await share()).toBe('documents/7.jpg');
  expect(mockDisk.get('documents/7.jpg')!.length).toBeGreaterThan(1000);
  expect(await share()).toBe('documents/7.jpg');
  // Three failures and one success make four; the fifth call found the file and never asked.
  expect(request).toHaveBeenCalledTimes(4);
  await stop();
});
