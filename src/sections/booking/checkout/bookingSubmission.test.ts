import { createBookingSubmission } from './bookingSubmission';

const refusal = (message: string) => ({ message, graphQLErrors: [{ message, path: ['reserve'] }] });
const TAKEN = refusal('Taken');
const DECLINED = refusal('Your card was declined.');
const BROKEN_ANSWER = {
  message: 'No host',
  graphQLErrors: [{ message: 'No host', path: ['reserve', 'spot', 'host'] }],
};
const VISIT = { id: '1' };
const LOST = new TypeError('Network request failed');

const at = (time: number) => ({ spotId: '101', date: '2027-03-11', time });

const openSubmission = () => {
  const reserve = jest.fn<Promise<typeof VISIT>, []>();
  const findVisit = jest.fn<Promise<typeof VISIT | undefined>, [ReturnType<typeof at>]>(
    async () => undefined,
  );
  const submit = createBookingSubmission(findVisit);
  /** Books, and lets the time pass that it takes to be sure. */
  const book = async (time: number) => {
    const outcome = submit(at(time), reserve).catch((error: Error) => error);
    await jest.advanceTimersByTimeAsync(60_000);
    return outcome;
  };
  return { reserve, findVisit, book };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a refusal is final, unless the visit is there', async () => {
  const { reserve, findVisit, book } = openSubmission();
  reserve.mockRejectedValue(TAKEN);
  expect(await book(10)).toBe(TAKEN);
  findVisit.mockRejectedValueOnce(LOST);
  expect(await book(10)).toBe(TAKEN);
  findVisit.mockResolvedValue(VISIT);
  expect(await book(10)).toBe(VISIT);
  reserve.mockRejectedValue(DECLINED);
  expect(await book(10)).toBe(DECLINED);
});

test.each([
  ['was lost', LOST],
  ['has a fault in its details', BROKEN_ANSWER],
])('finds the visit whose answer %s', async (_, error) => {
  const { reserve, findVisit, book } = openSubmission();
  reserve.mockRejectedValue(error);
  // Still offline at the first look; the server still at work at the second.
  findVisit.mockRejectedValueOnce(LOST).mockResolvedValueOnce(undefined).mockResolvedValueOnce(VISIT);
  expect(await book(10)).toBe(VISIT);
  expect(reserve).toHaveBeenCalledTimes(1);
});

test('says that nothing was booked when the server has no such visit, and looks again before the next one', async () => {
  const { reserve, findVisit, book } = openSubmission();
  reserve.mockRejectedValue(LOST);
  expect(await book(10)).toMatchObject({ message: expect.stringContaining('did not go through') });

  findVisit.mockResolvedValue(VISIT);
  expect(await book(11)).toMatchObject({ message: expect.stringContaining('earlier booking went through') });
  expect(findVisit).toHaveBeenLastCalledWith(at(10));
  expect(reserve).toHaveBeenCalledTimes(1);

  reserve.mockResolvedValue({ id: '2' });
  expect(await book(11)).toEqual({ id: '2' });
});

test.each([
  ['fails', () => Promise.reject(LOST)],
  ['is never answered', () => new Promise<undefined>(() => undefined)],
])('sends nothing more while the question %s', async (_, offline) => {
  const { reserve, findVisit, book } = openSubmission();
  reserve.mockRejectedValue(LOST);
  findVisit.mockImplementation(offline);
  const unknown = { message: expect.stringContaining('can’t tell yet') };
  expect(await book(10)).toMatchObject(unknown);
  expect(await book(10)).toMatchObject(unknown);

  findVisit.mockResolvedValue(VISIT);
  expect(await book(10)).toBe(VISIT);
  expect(reserve).toHaveBeenCalledTimes(1);
});
