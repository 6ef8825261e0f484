import { loadErrorMessages } from '@apollo/client/dev';
import { configure, render } from '@testing-library/react-native/pure';
import { createElement } from 'react';

// Errors of the GraphQL client as texts, not as links.
loadErrorMessages();

configure({ asyncUtilTimeout: 15_000 });

// What was found is printed with every try of a `waitFor` that expects something else. By itself an element comes with
// all of React behind it, which takes longer than what the test waits for.
const { UNSAFE_root: element, unmount } = render(createElement('View'));
Object.assign(Object.getPrototypeOf(element), {
  toJSON(this: typeof element) {
    return `<${String(this.type)}>`;
  },
});
unmount();

// Expo's own `fetch`, which its preset puts in the place of this one, needs a phone.
const { originalfetch = fetch } = globalThis as { originalfetch?: typeof fetch };
globalThis.fetch = originalfetch;

// What every test file with a screen would say: the stack navigator still imports the first one, screens hand each
// other functions on purpose, some stacks have the name of their screen, and answers and animations arrive by
// themselves while a test waits for them.
const expected = [
  'InteractionManager has been deprecated',
  'Non-serializable values were found',
  'Found screens with the same name nested',
  'An update to %s inside a test was not wrapped in act',
];
for (const level of ['warn', 'error'] as const) {
  const say = console[level].bind(console);
  console[level] = (...texts: unknown[]) => {
    if (!expected.some((start) => String(texts[0]).startsWith(start))) say(...texts);
  };
}

// A screen without insets, for which no test needs a provider.
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

/** The browser's storage, which the browser versions of the device's stores keep to. */
class MemoryStorage {
  private entries = new Map<string, string>();

  get length() {
    return this.entries.size;
  }
  key(index: number) {
    return [...this.entries.keys()][index] ?? null;
  }
  getItem(key: string) {
    return this.entries.get(key) ?? null;
  }
  setItem(key: string, value: string) {
    this.entries.set(key, value);
  }
  removeItem(key: string) {
    this.entries.delete(key);
  }
  clear() {
    this.entries.clear();
  }
}

globalThis.localStorage = new MemoryStorage() as unknown as Storage;
