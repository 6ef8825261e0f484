import { test as base, type BrowserContext, type Page } from '@playwright/test';
import { parse } from 'graphql';
import { answersTo } from '../server/execute';
import type { Records } from '../server/records';
import { find } from '../server/refusal';
import { startServer } from '../tests/server';

interface Fixtures {
  /** The journey's own server, to which the page's app talks. */
  server: Awaited<ReturnType<typeof startServer>>;
  marketplace: Records;
  /** A page in somebody else's browser. */
  elsewhere: Page;
}

/** Lets a click wait, as it does for a button that can't be touched, until it counts wherever the last one was. */
const holdClicks = () => {
  const style = new CSSStyleSheet();
  style.replaceSync(`
    [data-early=all] :is(a, button, select, [role][tabindex="0"]), [data-early=forGood] [data-pressed=forGood] {
      pointer-events: none !important;
    }
  `);
  document.adoptedStyleSheets.push(style);

  const hold = (early: string) => {
    document.documentElement.dataset.early = early;
  };
  let ends: number[] = [];
  new PerformanceObserver((marks) => {
    if (!marks.getEntriesByName('change').length) return;
    ends.forEach(clearTimeout);
    hold('all');
    ends = [window.setTimeout(hold, 600, 'forGood'), window.setTimeout(hold, 1000, '')];
  }).observe({ type: 'mark' });
};

/** Runs what presses by mouse as an impatient person does, who waits for nothing. */
export const impatiently = async (page: Page, press: () => Promise<void>) => {
  const holdAgain = (isHeld: boolean) =>
    page.evaluate((disabled) => {
      for (const style of document.adoptedStyleSheets) style.disabled = disabled;
    }, !isHeld);
  await holdAgain(false);
  await press();
  await holdAgain(true);
};

/** Brings the app of that browser together with the journey's server. */
const prepare = async (context: BrowserContext, serverAddress: string, baseURL = '') => {
  await context.addInitScript(holdClicks);
  await context.addInitScript((address) => localStorage.setItem('fast:url', address), serverAddress);
  // Every address of the app is the same page, which the server of the built files doesn't know.
  await context.route(
    ({ origin, pathname }) => origin === baseURL && /^\/[^.]+$/.test(pathname),
    async (route) => route.fulfill({ response: await route.fetch({ url: `${baseURL}/` }) }),
  );
};

export const test = base.extend<Fixtures>({
  server: [
    async ({ context, baseURL }, use) => {
      const server = await startServer();
      await prepare(context, server.url, baseURL);
      await use(server);
      await server.stop();
    },
    { auto: true },
  ],
  marketplace: ({ server }, provide) => provide(server.marketplace),
  elsewhere: async ({ browser, server, baseURL, viewport }, provide) => {
    const context = await browser.newContext({ baseURL, viewport });
    await prepare(context, server.url, baseURL);
    await provide(await context.newPage());
    await context.close();
  },
});

/** Fills in the sign-in screen that shows, for a sample person. */
export const signInHere = async (page: Page, email: string) => {
  await page.getByTestId('loginField').fill(email);
  await page.getByTestId('passwordField').fill('walkies');
  await page.getByTestId('submitButton').click();
  await page.getByTestId('submitButton').waitFor({ state: 'detached' });
};

/** Signs in a sample person, who then starts on their first tab. */
export const signIn = async (page: Page, email: string) => {
  await page.goto('/sign_in');
  await signInHere(page, email);
};

/** Goes on to the calendar without the membership that is offered first. */
export const skipMembership = async (page: Page) => {
  await page.getByRole('button', { name: 'Skip to free trial' }).click();
  await page.getByRole('button', { name: /^Skip( \(limited time\))?$/ }).click();
};

/** What the server answers when the app of that person asks. */
export const askAs = async (
  marketplace: Records,
  personId: string,
  operation: string,
  variables: Record<string, unknown> = {},
) => {
  const viewer = find(marketplace.people, personId);
  const answers = await answersTo({ document: parse(operation), variables }, { marketplace, viewer });
  const { value } = await answers.next();
  return value ?? {};
};

export { expect } from '@playwright/test';
