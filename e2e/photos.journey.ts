/*
 * Adds, reorders and views the photos of a spot while uploads fail, answers get lost or a picture
 * can't be loaded. The first test is one chain in which each upload builds on the last: the totals
 * on the page run from 7 to 8 to 11, and `added` reads from the server which pictures arrived and
 * in what order. The other two tests look at spot 101 as a guest.
 */
import type { Page } from '@playwright/test';
import { find } from '../server/refusal';
import { askAs, expect, signIn, test } from './journey';

const SPOT = '102';
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

const boxOf = async (page: Page, name: string) =>
  (await page.getByRole('textbox', { name, exact: true }).boundingBox())!;

const PICTURES = ['agility', 'beaches', 'fields', 'hiking', 'water-park'].map(
  (name) => `assets/spot-type-images/dog-${name}.png`,
);

const add = async (page: Page, files: string[]) => {
  await press(page, 'Add more photos');
  // The wait has to begin before the press, or the chooser could open unheard.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Gallery');
  await (await chooser).setFiles(files);
};

/** Holds a photo and carries it to the place of another one; both by the fields under them. */
const carry = async (page: Page, from: string, to: string) => {
  // Both places are read before the press, as photos may shift once one of them is held.
  const [held, aim] = [await boxOf(page, from), await boxOf(page, to)];
  await page.mouse.move(held.x + 40, held.y - 40);
  await page.mouse.down();
  // The pause makes this a hold. Without it the movement would follow the press at once.
  await page.waitForTimeout(600);
  await page.mouse.move(aim.x + 60, aim.y - 60, { steps: 10 });
  await page.mouse.up();
};

test('photos get past a refused one and a lost connection, and show in their order', async ({
  page,
  marketplace,
}) => {
  const spot = find(marketplace.spots, SPOT);
  const before = spot.photos.length;
  // Cuts the picture's name out of the stored one: `dog-water-park-1a2b3c4d.jpg` gives
  // `water-park`. A name of another form gives `undefined` and fails the comparison.
  const added = () =>
    spot.photos.slice(before).map(({ image }) => /dog-([a-z-]+)-\w{8}\.jpg$/.exec(image)?.[1]);
  await signIn(page, 'host@fennock.example');
  await page.goto(`/host_account/spots/${SPOT}/edit`);
  await page.getByRole('button', { name: /^Photos/ }).click();

  // The first upload goes well and the second fails. The third picture isn't added either, so 6
  // photos become 7.
  marketplace.mishaps.set('upload', 'none', 'failure');
  await add(page, PICTURES.slice(0, 3));
  await expect(page.getByText('Photos not uploaded')).toBeVisible();
  await expect(page.getByText('7 photos added!')).toBeVisible();
  expect(added()).toEqual(['agility']);
  await page.getByText('Photos not uploaded').click();

  // The photo is recorded, but the connection breaks before the answer.
  await page.route('**/graphql', async (route) => {
    // Other requests to the same address pass untouched.
    if (!route.request().postData()?.includes('mutation createPhoto')) return route.continue();
    // The request does reach the server, and its answer is thrown away. Trying again must
    // therefore find the photo instead of recording it twice: the total goes to 8, not 9.
    await route.fetch();
    // Comes before the abort, so that the page is already offline when it learns that the request
    // broke.
    await page.context().setOffline(true);
    return route.abort();
  });
  await add(page, PICTURES.slice(1, 2));
  await expect(page.getByText(/^Network bad connect/)).toBeVisible();
  await page.unroute('**/graphql');
  await page.context().setOffline(false);
  await press(page, 'Try again');
  await expect(page.getByText('8 photos added!')).toBeVisible();

  // The late answer keeps the first upload going long enough to read the progress and to try
  // leaving the page.
  marketplace.mishaps.set('upload', 'late answer');
  await add(page, PICTURES.slice(2));
  await expect(page.getByText(/^Uploading 1 of 3 photos/)).toBeVisible();
  await page.goBack();
  await press(page, 'Stay on this screen');
  await expect(page.getByText('11 photos added!')).toBeVisible();
  expect(added()).toEqual(['agility', 'beaches', 'fields', 'hiking', 'water-park']);

  // Reduced to ids, the form in which the query below answers.
  const [first, second, ...others] = spot.photos.map(({ id }) => ({ id }));
  await press(page, 'Edit');
  await carry(page, 'Caption of photo 2', 'Caption of photo 1');
  await press(page, 'Done');
  const seen = () => askAs(marketplace, '1', `query { spot(id: ${SPOT}) { spotPhotos { id } } }`);
  // The new order is saved after "Done" has been pressed, so the question is repeated until the
  // guest gets it. Photos a, b, c have to come back as b, a, c.
  await expect.poll(seen).toEqual({ data: { spot: { spotPhotos: [second, first, ...others] } } });
});

test('a photo closes when it is pulled down, not while it is zoomed in', async ({ page }) => {
  const pull = async (distance: number) => {
    await page.mouse.move(200, 300);
    await page.mouse.down();
    await page.mouse.move(200, 300 + distance, { steps: 3 });
    await page.mouse.up();
  };
  await signIn(page, 'guest@fennock.example');
  await page.goto('/listings/spot/101');
  await press(page, 'All 10 photos');
  await press(page, 'Photo 1');
  const viewer = page.getByRole('heading', { name: '1/10' });
  await expect(viewer).toBeVisible();
  // It shows itself once it has settled.
  await page.waitForTimeout(500);
  await page.mouse.dblclick(200, 300);
  await page.waitForTimeout(500);
  // Two pulls must leave the viewer open: 200 px while zoomed in, and 40 px after the second
  // double click has zoomed out again. The last one, 200 px without zoom, closes it.
  await pull(200);
  await page.mouse.dblclick(200, 300);
  await page.waitForTimeout(500);
  await pull(40);
  await page.waitForTimeout(500);
  await expect(viewer).toBeVisible();
  await pull(200);
  await expect(viewer).toBeHidden();
});

test('a picture that comes with the app shows at once, and one that can’t be loaded leaves its place empty', async ({
  page,
  marketplace,
}) => {
  // A data URL without any data fails to load by itself, with no request to intercept.
  find(marketplace.spots, '101').photos[0]!.image = 'data:image/png,';
  await signIn(page, 'guest@fennock.example');
  await page.getByRole('tab', { name: 'Account' }).click();
  await press(page, 'Host with Fennock');
  await expect(page.getByRole('link', { name: 'Play video 1' })).toBeVisible();
  // Counted after the link is visible, as a page not drawn yet would have no progress bar either.
  await expect(page.getByRole('progressbar')).toHaveCount(0);

  await page.goto('/listings/spot/101');
  await press(page, 'All 10 photos');
  await expect(page.getByRole('button', { name: 'Photo 1', exact: true }).locator('img')).toBeHidden();
  // Photo 2 shows that the pictures have had time to load, so the empty place of photo 1 isn't
  // just a slow one.
  await expect(page.getByRole('button', { name: 'Photo 2', exact: true }).locator('img')).toBeVisible();
});
