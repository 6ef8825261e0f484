/** How far ahead a spot can be booked. "null" stands for no limit; who saves a spot turns it into no value. */
export const AVAILABLE_WINDOW_OPTIONS = [
  { value: 'null', label: 'Indefinitely' },
  { value: 180, label: '180 days' },
  { value: 90, label: '90 days' },
  { value: 30, label: '30 days' },
  { value: 14, label: '14 days' },
  { value: 7, label: '7 days' },
] as const;
