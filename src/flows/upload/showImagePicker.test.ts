/*
 * Runs the picker against a mocked image library and checks what reaches the callback and what the
 * person is told. The table covers the outcomes of one camera shot, and the last test compares the
 * single and multi modes.
 */
import { showAlert } from '@/platform/alert';
import { imagePicker } from '@/platform/image-picker';
import type { PickedImage } from '@/platform/image-picker/types';
import { type PickedPhoto, showImagePicker } from './showImagePicker';

const MB = 1024 * 1024;
const image = (fileSize: number): PickedImage => ({
  uri: 'file:///photos/rex.jpg',
  type: 'image/jpeg',
  fileSize,
  width: 10,
  height: 10,
});

/**
 * `showImagePicker` returns nothing to wait for. A timer runs after the pending promise callbacks,
 * so by then the mocked pick is over.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 0));

// Each row has the pick's result, the expected title and text of the alert, and the number of
// callback calls. Exactly 10 MB passes, since only more than the limit is refused; one byte above
// it rejects the whole choice, the small image included.
test.each<[string, () => Promise<PickedImage[] | 'refused'>, string[], number]>([
  ['of the greatest size', async () => [image(10 * MB)], [], 1],
  [
    'too large',
    async () => [image(1), image(10 * MB + 1)],
    ['Too large', "You can't attach a file that more than 10mb"],
    0,
  ],
  ['not chosen', async () => [], [], 0],
  ['refused', async () => 'refused', ['Camera unavailable', 'User denied access to camera'], 0],
  ['failed', async () => Promise.reject(new Error('No camera')), ['Error', 'No camera'], 0],
  ['failed without a word', async () => Promise.reject(new Error('')), [], 0],
])('a photo %s', async (_, pick, alert, delivered) => {
  jest.mocked(imagePicker.launchCamera).mockImplementationOnce(pick);
  const callback = jest.fn();
  showImagePicker('launchCamera', callback);
  await settled();
  expect(callback.mock.calls).toHaveLength(delivered);
  // Only title and text are compared; an empty list means that no alert was shown.
  expect(jest.mocked(showAlert).mock.calls.flatMap((call) => call.slice(0, 2))).toEqual(alert);
});

test('one photo comes alone, several as a list of ten at most, each under a name of its own', async () => {
  // Gives 12 images of one name whatever the limit, so the picker has to cut the list itself.
  jest.mocked(imagePicker.launchImageLibrary).mockResolvedValue(Array.from({ length: 12 }, () => image(1)));
  const [single, multi] = [jest.fn(), jest.fn()];
  showImagePicker('launchImageLibrary', single);
  showImagePicker('launchImageLibrary', multi, 100, 'multi', 12);
  await settled();
  expect(single).toHaveBeenCalledWith(
    expect.objectContaining({ fileName: expect.stringMatching(/^rex-\w+\.jpg$/) }),
  );
  const names = multi.mock.lastCall?.[0].map(({ fileName }: PickedPhoto) => fileName);
  expect(names).toHaveLength(10);
  expect(new Set(names).size).toBe(10);
  // The limit of 12 is handed on as it is; the cut to ten happens only at delivery.
  expect(jest.mocked(imagePicker.launchImageLibrary).mock.calls.map(([{ limit }]) => limit)).toEqual([1, 12]);
});
