/*
 * Types the parameters of the screens around a spot's page. Most carry the whole spot; the photo
 * viewer gets along with photos alone, and a single review's photo may come without its spot.
 * Several parameters are functions, by which a screen reports back to whoever opened it, and these
 * can't be written into an address as text.
 */
import type { Photo, Review, Spot } from '@/data/operations/records';
import type { CreatedFromMembership } from '@/data/schema/createdFrom';
import type { SortBy, SortOrder } from '@/data/schema/enumerations';
import type { Params } from './params';

export type SpotPhotosParams = {
  SpotDetailsLoader: Params<{ spot: Spot; region?: string }>;
  SpotDetailsScreen: Params<{ spot: Spot; accessPhotos?: boolean }>;
  PhotosList: Params<{
    spot: Spot;
    /** Without them the screen loads them, and puts the spot's page beneath itself. */
    images?: readonly Photo[] | null;
    imageIndex?: number;
    setImageIndex?: (index: number) => void;
    showPhotoTile?: boolean;
    isTest?: boolean;
    accessPhotos?: boolean;
    onBookPress?: () => void;
  }>;
  PhotoViewer: Params<{
    images: readonly Photo[];
    index: number;
    /** Of the photo at that index. */
    id?: string;
    /**
     * Required here, whereas PhotosList may be opened without its setter.
     */
    onIndexChange: (index: number) => void;
    initialImage: { id: string; url: string; size?: { width: number; height: number } };
    headerTitle?: string;
  }>;
  BookingPolicies: Params<{ spot: Spot }>;
  SpotReviews: Params<{
    spot: Spot;
    sort?: { by: SortBy; order: SortOrder };
    openRoamcardModal?: (source: CreatedFromMembership) => void;
  }>;
  SpotReviewsPhoto: Params<{ review: Review; spot?: Spot; openedFromReviews?: boolean }>;
  Amenities: Params<{ spot: Spot; count?: number }>;
  PresentScreen: Params<{
    type: 'dogs' | 'domestic' | 'people' | 'entry';
    spot: Spot;
    isDistractionTest?: boolean;
  }>;
};
