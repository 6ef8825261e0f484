/*
 * Walks a signed-in guest through the form that changes visit 203 and takes a picture at each
 * stop, once on a screen of 390 by 844 and once on 320 by 568. The stops build on each other:
 * extras are opened, then three dogs chosen, then the price sheets and the time picker looked at.
 * Little is asserted, as the pictures are meant for the eye.
 */
import { expect, signIn, test } from './journey';

for (const [width, height] of [[390, 844], [320, 568]] as const) {
  test(`look ${width}`, async ({ page, marketplace }) => {
    page.on('console', (m) => ['error', 'warning'].includes(m.type()) && console.log(width, m.type(), m.text().slice(0, 300)));
    page.on('pageerror', (e) => console.log('pageerror', e.message));
    await page.setViewportSize({ width, height });
    let n = 0;
    // The counter rises with each picture, so the files sort in the order of the walk:
    // 390-00-form.png, then 390-01-form-end.png.
    const shot = async (name: string) => { await page.waitForTimeout(600); await page.screenshot({ path: `/tmp/visits/${width}-${String(n++).padStart(2, '0')}-${name}.png` }); };
    await signIn(page, 'guest@fennock.example');
    await page.goto('/visit/203');
    await page.getByText('Modify/extend booking').click();
    await expect(page.getByText('Total to be')).toBeVisible();
    await shot('form');
    await page.getByText('Extras', { exact: true }).last().click();
    await page.getByText('Add brief note to the host').click();
    // The wheel scrolls what lies under the pointer, so the pointer moves over the page first.
    await page.mouse.move(200, 300); await page.mouse.wheel(0, 2000);
    await shot('form-end');
    await page.getByRole('combobox', { name: 'Dogs' }).selectOption('3 dogs');
    await page.waitForTimeout(500);
    await page.mouse.wheel(0, -3000);
    await shot('three dogs');
    await page.getByText('Credits applied').last().click().catch(() => undefined);
    await shot('credits');
    await page.keyboard.press('Escape');
    await page.waitForTimeout(600);
    await page.getByText('Booking subtotal').last().click();
    await shot('subtotal');
    await page.keyboard.press('Escape');
    await page.waitForTimeout(600);
    await page.getByRole('button', { name: / - / }).last().click();
    await page.waitForTimeout(800);
    await shot('time');
    await page.mouse.wheel(0, 2000);
    await shot('time-end');
  });
}
