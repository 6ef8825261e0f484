import { BASE_SPOT_FRAGMENT } from '@/data/schema/fragments';
import { graphql, type ResultOf } from '@/data/schema/graphql';

// A search finds hundreds of amenities. A fragment on each would cost the cache a tenth of its time.
export const SPOTS_PAGED_WITH_BOX_QUERY = graphql(
  `
    query getSpotsPagedWithBox(
      $bounds: BoundsInputObject, $filtersNew: FiltersInputObject, $center: CoordinatesInputObject,
      $ids: [ID], $sortBy: SortBy, $withDistanceFrom: CoordinatesInputObject, $page: Int, $limit: Int,
      $testCase: String
    ) {
      spotsPagedWithBox(
        bounds: $bounds, filtersNew: $filtersNew, center: $center, ids: $ids, sortBy: $sortBy,
        withDistanceFrom: $withDistanceFrom, page: $page, limit: $limit, testCase: $testCase
      ) {
        spots {
          collection {
            ...BaseSpot allPhotos topTier
            allAmenities { name icon hostOrder spotOrder component }
            topReview { comment }
          }
          metadata { totalCount totalPages currentPage }
        }
        box {
          center { lat lng }
        }
      }
    }
  `,
  [BASE_SPOT_FRAGMENT],
);

type Answer = NonNullable<ResultOf<typeof SPOTS_PAGED_WITH_BOX_QUERY>['spotsPagedWithBox']>;

/** A spot as the search finds it. */
export type FoundSpot = NonNullable<NonNullable<Answer['spots']>['collection']>[number];
