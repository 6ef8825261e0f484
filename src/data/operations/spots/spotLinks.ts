/*
 * Queries for the short links that share a spot or a search, and for looking up a place by its
 * coordinates. Only the spot's link has a hook here; the other two documents are exported for
 * callers to run.
 */
import { useQuery } from '@/data/client/graphqlClient';
import { graphql, type VariablesOf } from '@/data/schema/graphql';

export const SPOT_SHORT_URL = graphql(`
  query spotShortUrl(
    $id: ID!, $source: String, $medium: String, $campaign: String, $content: String, $prefix: String,
    $asHost: Boolean
  ) {
    shareSpotLink(
      id: $id, medium: $medium, source: $source, campaign: $campaign, content: $content,
      prefix: $prefix, asHost: $asHost
    )
  }
`);

/**
 * The tracking parameters carry a `utm` prefix here, while the spot's query calls them `source`,
 * `medium`, `campaign` and `content`.
 */
export const SEARCH_SHORT_URL = graphql(`
  query shareListingsLink(
    $utmSource: String, $utmMedium: String, $utmCampaign: String, $utmContent: String,
    $bounds: BoundsInputObject, $filters: FiltersInputObject, $center: CoordinatesInputObject,
    $location: String
  ) {
    shareListingsLink(
      bounds: $bounds, filters: $filters, center: $center, utmMedium: $utmMedium,
      utmSource: $utmSource, utmCampaign: $utmCampaign, utmContent: $utmContent, location: $location
    )
  }
`);

export const REVERSE_GEOCODE_QUERY = graphql(`
  query geocode($lat: Float!, $lon: Float!) {
    geocode(lat: $lat, lon: $lon)
  }
`);

/** The short link that shares a spot, none without an id; the further variables are its tracking parameters. */
export const useShortUrl = (id: string, variables?: Omit<VariablesOf<typeof SPOT_SHORT_URL>, 'id'>) => {
  // The type of `variables` leaves out `id`, so the spread can't replace the id that `skip` has
  // tested.
  const { data, loading, error } = useQuery(SPOT_SHORT_URL, { variables: { id, ...variables }, skip: !id });
  return { url: data?.shareSpotLink, loading, error };
};
