// A browser has all that the libraries expect.
export {};
