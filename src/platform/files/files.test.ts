/*
 * Runs the phone's file parts through Expo's own form encoder, and checks that addresses with and
 * without a scheme lead to the same file.
 */
import { convertFormDataAsync } from 'expo/src/winter/fetch/convertFormData';
import { fileBody, filePart } from './index';

// The bytes spell the address that was opened, so the encoded body shows that `/1.jpg` got its
// scheme.
jest.mock('expo-file-system', () => ({
  File: jest.fn((uri: string) => ({ bytes: async () => new TextEncoder().encode(`bytes of ${uri}`) })),
}));

test('a form of the phone sends the file with its name and type', async () => {
  const part = await filePart({ uri: '/1.jpg', name: 'dog.jpg', type: 'image/jpeg' });
  const form = { entries: () => [['0', part]] } as unknown as FormData;
  // With a fixed boundary the whole body can be compared line by line.
  const { body } = await convertFormDataAsync(form, 'edge');
  expect(new TextDecoder().decode(body).split('\r\n')).toEqual([
    '--edge',
    'content-disposition: form-data; name="0"; filename="dog.jpg"',
    'content-type: image/jpeg',
    '',
    'bytes of file:///1.jpg',
    '--edge--',
    '',
  ]);
});

// Only the scheme is added: `%20` must not be encoded again.
test.each(['file:///my%20photos/1.jpg', '/my%20photos/1.jpg'])('%s is read from where it is', async (uri) => {
  const file = { name: 'dog.jpg', type: 'image/jpeg' };
  expect(await fileBody({ ...file, uri })).toEqual({ ...file, uri: 'file:///my%20photos/1.jpg' });
});
