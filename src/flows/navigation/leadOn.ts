interface Page {
  isFocused: () => boolean;
  addListener: (event: 'focus', listener: () => void) => () => void;
}

/**
 * For a page whose work is done: opens what comes next at once, or, when a link or a push message has opened another
 * page over it, as soon as its person comes back. One that has gone leads nowhere.
 */
export const leadOn = (page: Page, open: () => void) => {
  if (page.isFocused()) return open();
  const forget = page.addListener('focus', () => {
    forget();
    leadOn(page, open);
  });
};
