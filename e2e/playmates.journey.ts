/*
 * Takes a member from making a dog to a match and on to the dog's profile, then looks at the match
 * as the other guest. Requests fail at chosen points, and after them the test reads the server's
 * own `dogs` and `swipes` to see that nothing was lost or doubled. The order matters: the other
 * guest's dog likes Waffle first, so that the member's like completes the match.
 */
import { GUEST_ID } from '../server/people/sample';
import { askAs, expect, signIn, test } from './journey';

const LENA = '11';

test('a member makes a dog and, whatever gets lost on the way, a match that the other guest sees too', async ({
  page,
  marketplace,
}) => {
  const { dogs, mishaps } = marketplace;
  // Only those of the other guest are left.
  dogs.splice(2);
  const [biscuit, mochi] = dogs;
  const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true });

  await signIn(page, 'lena.novak@fennock.example');
  await page.goto('/playmatesStart');
  await press('Continue').click();
  await page.getByRole('textbox', { name: "Dog's name" }).fill('Waffle');
  await page.getByRole('textbox', { name: 'About' }).fill('Crunchy outside, soft inside.');
  await page.getByRole('combobox', { name: 'Socialization level' }).selectOption('Advanced');
  await page.getByRole('combobox', { name: 'Energy level' }).selectOption('High');
  await page.getByRole('combobox', { name: 'Training level' }).selectOption('None');
  await page.getByRole('radio', { name: 'Yes' }).click();
  // The double press meets this failure, and the single one after it saves the dog.
  mishaps.set('updateDog', 'failure');
  await press('Next').dblclick();
  await page.getByRole('alert').getByText('Something went wrong').click();
  await press('Next').click();

  await press('Tap to upload photos').click();
  const chooser = page.waitForEvent('filechooser');
  await press('Gallery').click();
  await (await chooser).setFiles('assets/icon.png');
  // Waits until the photo is in, as "Next" would otherwise be pressed without it.
  await press('Manage photos').waitFor();
  await press('Next').last().click();
  await page.getByRole('checkbox', { name: 'I agree to these rules' }).click();
  await press('Agree and continue').click();

  await expect(page.getByRole('heading', { name: 'Biscuit' })).toBeVisible();
  // The array's length is compared too, so a second Waffle made by the repeated presses would fail
  // here.
  expect(dogs.filter(({ ownerId }) => ownerId === LENA)).toMatchObject([{ name: 'Waffle', photos: [{}] }]);
  const waffle = dogs.at(-1)!;
  // Sent straight to the server in the other guest's name, with no second browser: Biscuit likes
  // Waffle.
  await askAs(
    marketplace,
    GUEST_ID,
    'mutation ($id: ID!, $playmateId: ID!) { swipeRight(id: $id, playmateId: $playmateId) { id } }',
    { id: biscuit!.id, playmateId: waffle.id },
  );

  // The like arrives, but not that it made a match: the dog comes up again, behind the other one.
  // A browser sends a request anew by itself when its connection breaks, so every answer gets lost for a while.
  const mend = mishaps.keep('swipeRight', 'lost answer');
  await press('Like').dblclick();
  await press('OK').click();
  mend();
  await expect(page.getByRole('heading', { name: 'Mochi' })).toBeVisible();
  // The like was stored although its answer got lost. Swipes are kept by the other dog's id, so
  // liking Biscuit again later sets the same entry and adds none.
  expect(waffle.swipes).toEqual({ [biscuit!.id]: true });
  // Mochi has to be answered before Biscuit comes up again.
  await press('Not a fit').click();
  await expect(page.getByRole('heading', { name: 'Biscuit' })).toBeVisible();
  await press('Like').click();
  await expect(page.getByText('View Biscuit’s profile')).toBeVisible();
  expect(waffle.swipes).toEqual({ [biscuit!.id]: true, [mochi!.id]: false });

  await press('Keep swiping').click();
  await page.getByRole('tab', { name: 'Account' }).click();
  await press('My dogs').click();
  await page.getByText('Waffle').click();
  await press('Breeds').click();
  await page.getByRole('radio', { name: 'Beagle' }).click();
  await press('Done').click();
  // The words of a tag lie over the button that opens the sheet again.
  await press('Breeds').hover();
  // `force` leaves out the check that the text itself receives the click, so the press lands on
  // whatever lies on top at that point.
  await page.getByText('Beagle').click({ force: true });
  await press('Done').click();
  await press('MM/DD/YYYY').click();
  const birthday = page.getByLabel('Date', { exact: true });
  await birthday.focus();
  // The digits fill month, day and year in turn.
  await page.keyboard.type('06032024', { delay: 50 });
  // No dog was born in years to come.
  await birthday.fill('2099-06-03');
  await press('Save').click();
  await expect(press('06/03/2024')).toBeVisible();
  await page.getByRole('tab', { name: 'Health info' }).click();
  const paperChooser = page.waitForEvent('filechooser');
  await press('Add files').click();
  await (await paperChooser).setFiles('assets/favicon.png');
  await expect(press(/^Remove .*favicon.png$/)).toBeVisible();

  // Removes what the page had stored for the member, so that the guest signs in afresh.
  await page.evaluate(() => localStorage.clear());
  await signIn(page, 'guest@fennock.example');
  await page.goto(`/playmates/${biscuit!.id}/match/${waffle.id}`);
  await page.getByText('View Waffle’s profile').click();
  await expect(page.getByText('Crunchy outside, soft inside.')).toBeVisible();
});
