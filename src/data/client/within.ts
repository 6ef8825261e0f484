/** No answer came in time. What was asked for may be done all the same. */
export class LateAnswerError extends Error {
  override message = 'The answer took too long';
}

/** The same result, or a failure when it takes longer: a request without a network may never end by itself. */
export const within = <Value>(milliseconds: number, result: Promise<Value>): Promise<Value> => {
  let timer: ReturnType<typeof setTimeout>;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new LateAnswerError()), milliseconds);
  });
  return Promise.race([result, limit]).finally(() => clearTimeout(timer));
};
