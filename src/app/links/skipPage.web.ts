/** Goes on to the page before the one that the browser's "back" has come to. */
export const skipPage = () => window.history.back();
