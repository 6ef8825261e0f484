/*
 * Covers the resizing address of a picture and the shape a picked photo takes before upload.
 */
import { getCroppedImage, preparedImageForDelivery } from './images';

// The first row passes only if `imageServiceDomain` is part of its address.
test.each([
  [
    'https://images.fennock.example/uploads/a.jpg',
    'https://images.fennock.example/fit-in/0x450/uploads/a.jpg',
  ],
  ['https://d1.cloudfront.net/a.jpg', 'https://d1.cloudfront.net/fit-in/0x450/a.jpg'],
  ['https://elsewhere.example/a.jpg', 'https://elsewhere.example/a.jpg'],
  [null, null],
  [undefined, undefined],
])('resizes %s to %s', (url, resized) => expect(getCroppedImage(url)).toBe(resized));

test('names a picked photo after its file, and keeps the rest', () => {
  const picked = { uri: 'file:///tmp/photos/rex.jpg', width: 100 };
  const path = '/tmp/photos/rex.jpg';
  expect(preparedImageForDelivery(picked)).toEqual({ uri: path, fileName: 'rex.jpg', width: 100 });
  expect(preparedImageForDelivery({ ...picked, fileName: 'IMG_1.JPG' }).fileName).toBe('IMG_1.JPG');
});
