/** A link, for example, brings no more of a reservation than its id. */
export const hasTimes = <Reservation extends { date?: string; length?: number }>(
  reservation: Reservation,
): reservation is Reservation & { date: string; length: number } =>
  !!reservation.date && reservation.length !== undefined;
