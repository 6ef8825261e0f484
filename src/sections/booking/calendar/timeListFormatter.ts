/** An hour of the day on the clock: 9.5 is "9.30am". A visit may end after midnight: 25 is "1am". */
export const timeListFormatter = (hour: number) => {
  const clockHour = Math.trunc(hour) % 12 || 12;
  const minutes = hour % 1 ? '.30' : '';
  return `${clockHour}${minutes}${hour >= 12 && hour < 24 ? 'pm' : 'am'}`;
};
