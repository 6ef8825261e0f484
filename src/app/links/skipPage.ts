/** On phones nobody gets back to a page that the app has left behind. */
export const skipPage = () => undefined;
