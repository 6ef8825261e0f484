import type { Records } from '../server/records';

/** Lets the sample host have a hundred more visits, one a day from tomorrow on or back from yesterday. */
export const bookDaily = ({ reservations, daysFromNow }: Records, way: 1 | -1) => {
  const visit = reservations.find(({ spotId }) => spotId === '103')!;
  for (let day = 1; day <= 100; day++)
    reservations.push({
      ...visit,
      id: `daily ${way * day}`,
      status: 'confirmed',
      date: daysFromNow(way * day),
      // Tells the last one from the others.
      quantity: day === 100 ? 9 : 1,
    });
};
