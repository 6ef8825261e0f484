/*
 * Pins which picture field counts: `photos`, then `spotPhotos`, then the plain addresses of
 * `allPhotos`, and empty lists without a spot.
 */
import { getSpotCaptions, getSpotImages, spotCityState } from './spots';

/**
 * The second photo has no caption; its undefined keeps captions and images at the same index.
 */
const photos = [{ image: 'a.jpg', caption: 'Gate' }, { image: 'b.jpg' }];

test.each([
  [{ photos, spotPhotos: [{ image: 'c.jpg' }] }, ['a.jpg', 'b.jpg'], ['Gate', undefined]],
  [{ photos: null, spotPhotos: photos }, ['a.jpg', 'b.jpg'], ['Gate', undefined]],
  [{ allPhotos: ['d.jpg'] }, ['d.jpg'], []],
  [null, [], []],
])('pictures and captions of %j', (spot, images, captions) => {
  expect(getSpotImages(spot)).toEqual(images);
  expect(getSpotCaptions(spot)).toEqual(captions);
});

test.each([
  [{ city: 'Seattle', stateShort: 'wa' }, 'Seattle, WA'],
  [{ city: 'Seattle', stateShort: null }, 'Seattle'],
  [undefined, ''],
])('place of %j', (record, place) => expect(spotCityState(record)).toBe(place));
