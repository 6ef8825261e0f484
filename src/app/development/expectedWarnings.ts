// Screens hand each other functions on purpose: nothing stores the navigation's state or restores it.
const EXPECTED = 'Non-serializable values were found in the navigation state';

const warn = console.warn.bind(console);
console.warn = (...texts: unknown[]) => {
  if (!String(texts[0]).startsWith(EXPECTED)) warn(...texts);
};

export {};
