import type { Params } from './params';
import type { ManagedSpot } from './records';

export type SpotCreateParams = {
  PublishSpot: Params<{ spot?: ManagedSpot; firstSpot?: boolean; onBack?: () => void }>;
  AddSpotStepper: Params<{ spot?: ManagedSpot }>;
};
