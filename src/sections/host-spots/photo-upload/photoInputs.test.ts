/*
 * Pins down how a photo list is prepared for sending, and how unsaved edits are merged into a
 * fresh list.
 */
import { photoInputs, withUnsaved } from './photoInputs';

// An empty caption is sent because it deletes the text, whereas null and undefined are both left
// out.
test('every photo is sent with its place, removed ones too; only a caption that was touched goes along', () => {
  expect(
    photoInputs([
      { id: 'a', caption: '' },
      { id: 'b', _destroy: true, caption: null },
      { id: 'c', caption: 'The gate' },
      { id: 'd' },
    ]),
  ).toEqual([
    { id: 'a', ordinal: 0, caption: '' },
    { id: 'b', ordinal: 1, _destroy: true },
    { id: 'c', ordinal: 2, caption: 'The gate' },
    { id: 'd', ordinal: 3 },
  ]);
});

// Edited photos come first in the host's order, c before a; an id that no longer exists is
// dropped, and untouched photos follow.
test('an editor goes on with what could not be saved, among the photos that are there now', () => {
  const photos = ['a', 'b', 'c', 'new'].map((id) => ({ id, image: `${id}.jpg`, caption: 'Old' }));
  const unsaved = [{ id: 'c', caption: '' }, { id: 'gone' }, { id: 'a', caption: 'Mine', _destroy: true }];
  expect(withUnsaved(photos, unsaved)).toEqual([
    { id: 'c', image: 'c.jpg', caption: '' },
    { id: 'a', image: 'a.jpg', caption: 'Mine', _destroy: true },
    { id: 'b', image: 'b.jpg', caption: 'Old' },
    { id: 'new', image: 'new.jpg', caption: 'Old' },
  ]);
  expect(withUnsaved(photos, [])).toEqual(photos);
});
