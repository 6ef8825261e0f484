import { createBookingSubmission } from './bookingSubmission';

const REFUSED = { message: 'Taken', graphQLErrors: [{ message: 'Taken', path: ['reserve'] }] };
const BROKEN_ANSWER = {
  message: 'No host',
  graphQLErrors: [{ message: 'No host', path: ['reserve', 'spot', 'host'] }],
};
const VISIT = { id: '1' };
const LOST = new TypeError('Network request failed');

const openSubmission = () => {
  const reserve = jest.fn<Promise<typeof VISIT>, []>();
  const findVisit = jest.fn<Promise<typeof VISIT | undefined>, [string]>(async () => undefined);
  const submit = createBookingSubmission(findVisit);
  return { reserve, findVisit, book: (booking: string) => submit(booking, reserve) };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a refusal is final, unless the visit is there', async () => {
  const { reserve, findVisit, book } = openSubmission();
  reserve.mockRejectedValue(REFUSED);
  await expect(book('10 am')).rejects.toBe(REFUSED);
  findVisit.mockRejectedValueOnce(LOST);
  await expect(book('10 am')).rejects.toBe(REFUSED);
  findVisit.mockResolvedValueOnce(VISIT);
  expect(await book('10 am')).toBe(VISIT);
});

test.each([
  ['was lost', LOST],
  ['has a fault in its details', BROKEN_ANSWER],
])('finds the visit whose answer %s', async (_, error) => {
  const { reserve, findVisit, book } = openSubmission();
  reserve.mockRejectedValue(error);
  // Not there yet at the first look.
  findVisit.mockResolvedValueOnce(undefined).mockResolvedValueOnce(VISIT);
  const booked = book('10 am');
  await jest.advanceTimersByTimeAsync(2000);
  expect(await booked).toBe(VISIT);
  expect(reserve).toHaveBeenCalledTimes(1);
});

test('says that nothing was booked when the server has no such visit', async () => {
  const { reserve, book } = openSubmission();
  reserve.mockRejectedValue(LOST);
  const booked = expect(book('10 am')).rejects.toThrow('did not go through');
  await jest.advanceTimersByTimeAsync(2000);
  await booked;
});

test('offline, the next booking first clears up the last one', async () => {
  const { reserve, findVisit, book } = openSubmission();
  reserve.mockRejectedValue(LOST);
  findVisit.mockRejectedValue(LOST);
  await expect(book('10 am')).rejects.toThrow('can’t tell yet');
  await expect(book('11 am')).rejects.toThrow('can’t tell yet');

  findVisit.mockResolvedValue(VISIT);
  expect(await book('11 am')).toBe(VISIT);
  expect(findVisit).toHaveBeenLastCalledWith('10 am');
  expect(reserve).toHaveBeenCalledTimes(1);
});
