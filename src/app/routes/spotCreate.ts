/*
 * Types what the two screens for adding a spot are opened with; both work without one.
 */
import type { ManagedSpot } from '@/data/operations/records';
import type { Params } from './params';

export type SpotCreateParams = {
  PublishSpot: Params<{ spot?: ManagedSpot; firstSpot?: boolean; onBack?: () => void }>;
  AddSpotStepper: Params<{ spot?: ManagedSpot }>;
};
