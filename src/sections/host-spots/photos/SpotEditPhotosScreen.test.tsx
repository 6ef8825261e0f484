/*
 * Drives the photos screen through the whole app against an in-memory marketplace, with the file
 * transfer and the gallery replaced. `openPhotos` opens spot 102 with its six photos and returns
 * helpers that pick new ones and read back what was recorded. The tests then make a transfer, a
 * recording, a read or a save go wrong, and compare what the screen says with what the marketplace
 * holds. Mishaps are queued per operation and used up one per call, so their order matters.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { imagePicker } from '@/platform/image-picker';
import { uploadFile } from '@/flows/upload/uploadFile';
import { find } from '../../../../server/refusal';
import { open, openApp, shown } from '../../../../tests/app';

// The other exports of the module stay real; `uploadFile` alone becomes a mock, which needs an
// implementation before an upload starts.
jest.mock('@/flows/upload/uploadFile', () => ({
  ...jest.requireActual('@/flows/upload/uploadFile'),
  uploadFile: jest.fn(),
}));

type Transfer = ReturnType<typeof uploadFile>;

/**
 * Takes the last match, since several mounted screens may have a button of the same name and the
 * one opened latest comes last in the tree.
 */
const press = (name: string) => fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);

/** The photos of a spot that has six, open before its host, and a storage in the place of the real one. */
const openPhotos = async () => {
  const { marketplace, session } = await openApp('host@fennock.example');
  const spot = find(marketplace.spots, '102');
  // Copied before anything is uploaded, as `spot` is the marketplace's own record and its photo
  // list grows during a test.
  const before = spot.photos.map(({ id }) => id);
  const store = jest.fn<Transfer, Parameters<typeof uploadFile>>(({ signedUrl, file }) => {
    // The key of the stored file is the decoded path after "/uploads/", so a path of
    // "/uploads/a%20b.jpg" is filed as "a b.jpg".
    const name = decodeURIComponent(new URL(signedUrl).pathname.slice('/uploads/'.length));
    marketplace.files.set(name, { contentType: file.type, bytes: new Uint8Array() });
    return { promise: Promise.resolve({ status: 200, text: '' }), abort: jest.fn() };
  });
  jest.mocked(uploadFile).mockImplementation(store);
  open('Host', {
    screen: 'SpotEdit',
    params: { screen: 'SpotPhotosUpdate', params: { spot: { id: '102' } } },
  });
  await screen.findByText('6 photos added!');

  const add = async (...names: string[]) => {
    // Answers one opening of the gallery, so this has to be queued before "Gallery" is pressed,
    // once per call of `add`.
    jest
      .mocked(imagePicker.launchImageLibrary)
      .mockResolvedValueOnce(
        names.map((name) => ({ uri: `file:///${name}.jpg`, type: 'image/jpeg', width: 1, height: 1 })),
      );
    press('Add more photos');
    fireEvent.press(await screen.findByText('Gallery'));
  };
  /** The names of the new photos, in the order of the spot. */
  const added = () => {
    // New photos must come after the old ones; this fails if an upload reorders or drops any of
    // the first six.
    expect(spot.photos.slice(0, before.length).map(({ id }) => id)).toEqual(before);
    // Reads the picked name out of the image address: "meadow-x1.jpg" gives "meadow". Names passed
    // to `add` therefore have to be lowercase letters.
    return spot.photos.slice(before.length).map(({ image }) => /([a-z]+)-\w+\.jpg$/.exec(image)?.[1]);
  };
  return { marketplace, session, store, add, added };
};

test.each([
  ['is refused', () => Promise.resolve({ status: 403, text: '<Error/>' })],
  ['doesn’t arrive', () => Promise.reject({ status: 0, text: 'java.net.SocketException' })],
])('the first photo that %s ends the upload; those before it stay in their order', async (_, answer) => {
  const { store, add, added } = await openPhotos();
  // The one-time answers are used in order before the default: meadow and gate are stored, creek
  // fails. `answer` is called inside the third one, so a rejected promise does not exist before
  // somebody waits for it.
  jest
    .mocked(uploadFile)
    .mockImplementationOnce(store)
    .mockImplementationOnce(store)
    .mockImplementationOnce(() => ({ promise: answer(), abort: jest.fn() }));
  await add('meadow', 'gate', 'creek', 'bench');
  expect(await screen.findByText('Photos not uploaded')).toBeOnTheScreen();
  expect(screen.getByText('Something went wrong during the process. Please try again.')).toBeOnTheScreen();
  expect(await screen.findByText('8 photos added!')).toBeOnTheScreen();
  expect(added()).toEqual(['meadow', 'gate']);
  // Three transfers for four picked photos: bench is never started after creek has failed.
  expect(uploadFile).toHaveBeenCalledTimes(3);
});

test('a host whose session has ended learns that the picked photos are lost', async () => {
  const { session, add } = await openPhotos();
  // Ends the session on the marketplace's side while the screen is still open, so the app finds
  // out through the upload.
  session.email = undefined;
  await add('meadow');
  await waitFor(() => expect(shown()).toEqual(['SignIn']));
  await screen.findByText('Photos not uploaded', { hidden: true });
});

test('a photo whose answer got lost shows, and the next one comes after it', async () => {
  const { marketplace, add, added } = await openPhotos();
  marketplace.mishaps.set('createPhoto', 'lost answer', 'lost answer');
  marketplace.mishaps.set('spot', 'none', 'failure', 'failure');
  await add('meadow');
  expect(await screen.findByText(/^Network bad connect/)).toBeOnTheScreen();
  // Until the photos could be read nobody can add one that is there already.
  fireEvent.press(await screen.findByText('Try again'));
  expect(await screen.findByText('7 photos added!')).toBeOnTheScreen();
  await add('gate');
  expect(await screen.findByText('Changes saved')).toBeOnTheScreen();
  expect(screen.getByText('8 photos added!')).toBeOnTheScreen();
  expect(added()).toEqual(['meadow', 'gate']);
});

test('leaving asks first; a cancelled upload says nothing, and keeps the photo that was being recorded', async () => {
  const { marketplace, add, added } = await openPhotos();
  // Replaced by the resolver once a recording is held back; calling it lets that recording go on.
  let record = () => {};
  // 'none' lets meadow through, and the function then holds gate between its transfer and its
  // record. That is the moment at which the upload is cancelled.
  marketplace.mishaps.set('createPhoto', 'none', async (work) => {
    await new Promise<void>((resolve) => (record = resolve));
    return work();
  });
  await add('meadow', 'gate', 'creek');
  expect(await screen.findByText(/^Uploading 2 of 3 photos/)).toBeOnTheScreen();
  await waitFor(() => expect(uploadFile).toHaveBeenCalledTimes(2));
  press('Back');
  fireEvent.press(await screen.findByText('Stay on this screen'));
  expect(shown().at(-1)).toBe('SpotPhotosUpdate');

  press('Back');
  fireEvent.press(await screen.findByText('Cancel upload'));
  // Six photos and meadow. Gate is still held here and makes it eight after `record` is called,
  // while creek is never transferred.
  expect(await screen.findByText('7 photos added!')).toBeOnTheScreen();
  await act(async () => record());
  expect(await screen.findByText('8 photos added!')).toBeOnTheScreen();
  expect(added()).toEqual(['meadow', 'gate']);
  expect(uploadFile).toHaveBeenCalledTimes(2);
  expect(screen.queryByText('Changes saved')).toBeNull();
  press('Back');
  expect(shown().at(-1)).not.toBe('SpotPhotosUpdate');
});

test('captions that could not be saved are still there when the editor opens again', async () => {
  const { marketplace } = await openPhotos();
  const edit = async () => {
    press('Edit');
    // No native layout runs in a test, so the width has to be supplied by hand before the caption
    // field is looked for.
    fireEvent(await screen.findByTestId('cells'), 'layout', { nativeEvent: { layout: { width: 390 } } });
    return screen.findByLabelText('Caption of photo 1');
  };
  fireEvent.changeText(await edit(), 'Typed with care');
  marketplace.mishaps.set('updateSpot', 'failure');
  press('Done');
  await screen.findByText('Photos not uploaded');
  await waitFor(() => expect(shown().at(-1)).toBe('SpotPhotosUpdate'));
  // Gives the work that follows the failed save a turn to finish, because the edit button does
  // nothing while the hook is busy.
  await act(async () => undefined);

  // The save failed, so this text can't come from the spot; it is the list the hook kept and
  // `beginManaging` merged in.
  expect(await edit()).toHaveProp('value', 'Typed with care');
  expect(screen.queryByText('Photos not uploaded')).toBeNull();
  press('Done');
  await screen.findByText('Changes saved');
  expect(find(marketplace.spots, '102').photos[0]).toMatchObject({ caption: 'Typed with care' });
});
