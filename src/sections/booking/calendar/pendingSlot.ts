import type { AvailableTime } from '@/app/routes';

interface PendingSlot {
  spotId: string;
  availableTime: AvailableTime;
}

let pending: PendingSlot | undefined;

/** Keeps the time that a signed-out guest chose, for the calendar that shows after the sign-in. */
export const rememberSlot = (slot: PendingSlot) => {
  pending = slot;
};

/** The first calendar of its spot takes it. Others may show with it, further back. */
export const takePendingSlot = (spotId: string) => {
  if (pending?.spotId !== spotId) return undefined;
  const { availableTime } = pending;
  pending = undefined;
  return availableTime;
};
