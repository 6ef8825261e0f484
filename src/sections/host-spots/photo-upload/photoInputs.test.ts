import { photoInputs } from './photoInputs';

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
