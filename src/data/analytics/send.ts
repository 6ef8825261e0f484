/**
 * Starts a send to an outside service and lets it run. No screen learns of a failed one, whether the service
 * throws at once or fails later: it resolves to nothing.
 */
export const send = async <Result>(start: () => Result): Promise<Awaited<Result> | undefined> => {
  try {
    return await start();
  } catch {
    return undefined;
  }
};
