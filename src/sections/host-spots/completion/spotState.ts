import type { HostSpot } from '@/data/operations/spots/hostSpots';

/** What the steps find out; nothing of it is sent before the last one. */
export interface SpotState {
  enclosureType: string | null;
  /** Acres. */
  size: number | null;
}

export interface SpotStepProps {
  spot: Partial<HostSpot> & { id: string };
}
