import type { Records } from '../server/records';

const DAY = 86_400_000;

/** Lets the sample host have a hundred more visits, one a day from tomorrow on or back from yesterday. */
export const bookDaily = ({ reservations }: Records, way: 1 | -1) => {
  const visit = reservations.find(({ spotId }) => spotId === '103')!;
  for (let day = 1; day <= 100; day++)
    reservations.push({
      ...visit,
      id: `daily ${way * day}`,
      status: 'confirmed',
      date: new Date(Date.now() + way * day * DAY).toISOString(),
      // Tells the last one from the others.
      quantity: day === 100 ? 9 : 1,
    });
};
