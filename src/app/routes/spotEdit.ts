/*
 * Types what each screen of a host's spot editing is opened with. All of them require the spot as
 * a whole record rather than an id, and those that need nothing more share one alias.
 */
import type { ManagedSpot } from '@/data/operations/records';
import type { HostSpot } from '@/data/operations/spots/hostSpots';
import type { AMENITY_FRAGMENT } from '@/data/schema/fragments';
import type { FragmentOf } from '@/data/schema/graphql';
import type { Params } from './params';

type SpotEditing = Params<{ spot: ManagedSpot }>;

export type SpotEditParams = {
  SpotChecklist: Params<{ spot: ManagedSpot; index?: number }>;
  SpotEditDashboardLoader: SpotEditing;
  SpotEditDashboard: Params<{ spot: ManagedSpot; showLiveBanner?: boolean }>;
  SpotEditAmenitiesLoader: SpotEditing;
  SpotAmenities: SpotEditing;
  EditAmenity: Params<{
    spot: ManagedSpot;
    amenities: readonly FragmentOf<typeof AMENITY_FRAGMENT>[];
    name: string;
  }>;
  SpotPriceAndInfo: SpotEditing;
  SpotDetails: SpotEditing;
  SpotDiscount: SpotEditing;
  CreateDiscount: Params<{
    spot: ManagedSpot;
    /**
     * One entry of the list. NonNullable comes first, since a list that may be null can't be
     * indexed.
     */
    discount?: NonNullable<HostSpot['discounts']>[number];
    onUpdated: () => void;
    onExipred: () => void;
  }>;
  SpotPerformance: SpotEditing;
  SpotPreferences: SpotEditing;
  SpotPhotosUpdate: SpotEditing;
};
