import { useQuery } from '@/data/client/graphqlClient';
import { AMENITY_FRAGMENT } from '@/data/schema/fragments';
import { graphql, type ResultOf } from '@/data/schema/graphql';

const AMENITIES = graphql(
  `
    query amenities {
      amenities {
        name
        amenities { ...BaseAmenity }
      }
    }
  `,
  [AMENITY_FRAGMENT],
);

const SPOT_AMENITIES = graphql(
  `
    query spotAmenities($id: ID!) {
      spot(id: $id) {
        id
        host { id }
        dogsAmenities { ...BaseAmenity }
        peopleAmenities { ...BaseAmenity }
        essentialAmenities { ...BaseAmenity }
        venueAmenities { ...BaseAmenity }
      }
    }
  `,
  [AMENITY_FRAGMENT],
);

export type SpotAmenities = NonNullable<ResultOf<typeof SPOT_AMENITIES>['spot']>;

/** Everything that a host can offer, by category. */
export const useGetAmenities = () => {
  const { data, error, loading, refetch } = useQuery(AMENITIES);
  return { amenities: data?.amenities ?? undefined, error, loading, refetch };
};

/** Always asked anew: a category is saved whole, over what the host has changed on another device. */
export const useSpotsAmenities = (id: string) => {
  const { data, error, loading, refetch } = useQuery(SPOT_AMENITIES, {
    variables: { id },
    fetchPolicy: 'network-only',
  });
  return { spot: data?.spot ?? undefined, error, loading, refetch };
};
