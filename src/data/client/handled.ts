/** The same promise; a caller that doesn't wait for it leaves no unhandled rejection behind. */
export const handled = <Value>(result: Promise<Value>) => {
  result.catch(() => undefined);
  return result;
};
