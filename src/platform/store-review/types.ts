/** Asks for a rating in the app's store, if the phone lets the app ask now. It may show nothing at all. */
export type AskForStoreReview = () => Promise<void>;
