/** Whether the person has booked before, as events tell it. */
export const getValueUserDimension = (user?: { reservations?: readonly unknown[] | null } | null) =>
  user?.reservations?.length ? 'Existing' : 'New';

export const getValueGroupDimension = (test: unknown) =>
  typeof test === 'string' ? test : test ? 'Test' : 'Control';
