/*
 * Builds the addresses on the marketplace's site that a guest can share, one for a single spot and
 * one for a search. Both resolvers gather a path and named values, and link drops the empty values
 * and encodes the rest.
 */
import type { Context } from '../context';
import type { Records } from '../records';
import { find } from '../refusal';
import type { Filters } from './filters';
import type { Coordinates } from './position';

/** The address with those of the parameters that have a value. */
const link = ({ site }: Records, path: string, parameters: Record<string, unknown>) => {
  // A list gives one pair for each item, so two amenities repeat the name. Null, undefined and
  // empty text drop out, but 0 and false stay: a latitude of 0 is a real place.
  const given = Object.entries(parameters).flatMap(([name, value]) =>
    (Array.isArray(value) ? value : [value])
      .filter((item) => item != null && item !== '')
      .map((item) => [name, String(item)]),
  );
  const query = new URLSearchParams(given).toString();
  // The question mark comes only with a query, as an empty one yields empty text here.
  return `${site}/${path}${query && `?${query}`}`;
};

/**
 * Each run of other characters becomes one hyphen, so there is at most one to cut at either end:
 * "Oak Field (2)" gives "oak-field-2".
 */
const slug = (text: string) =>
  text
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

interface SpotLink {
  id: string;
  medium?: string | null;
  source?: string | null;
  campaign?: string | null;
  content?: string | null;
  prefix?: string | null;
}

export const shareSpotLink = (
  _: unknown,
  { id, medium, source, campaign, content, prefix }: SpotLink,
  { marketplace }: Context,
) => {
  const { city, title } = find(marketplace.spots, id, 'Spot');
  // Without a title the last part is just the id, since slug cuts the hyphen that the space
  // leaves.
  return link(
    marketplace,
    `${prefix ? `${prefix}/` : ''}listings/${slug(city ?? 'anywhere')}/${slug(`${title ?? ''} ${id}`)}`,
    {
      utm_medium: medium,
      utm_source: source,
      utm_campaign: campaign,
      utm_content: content,
    },
  );
};

interface SearchLink {
  bounds?: { ne: Coordinates; sw: Coordinates } | null;
  center?: Coordinates | null;
  filters?: Filters | null;
  location?: string | null;
  utmMedium?: string | null;
  utmSource?: string | null;
  utmCampaign?: string | null;
  utmContent?: string | null;
}

/** A link that opens the same search; the app reads a centre from it, so a box gives its own. */
export const shareListingsLink = (_: unknown, request: SearchLink, { marketplace }: Context) => {
  const { bounds, filters, location, utmMedium, utmSource, utmCampaign, utmContent } = request;
  // A given centre wins over the box. Corners at 40 and 42 north give 41; with neither, both
  // values are undefined and link leaves them out.
  const center =
    request.center ??
    (bounds && { lat: (bounds.ne.lat + bounds.sw.lat) / 2, lng: (bounds.ne.lng + bounds.sw.lng) / 2 });
  return link(marketplace, 'listings', {
    ...Object.fromEntries(Object.entries(filters ?? {}).map(([key, value]) => [`filters.${key}`, value])),
    'center.lat': center?.lat,
    'center.lng': center?.lng,
    location,
    utm_medium: utmMedium,
    utm_source: utmSource,
    utm_campaign: utmCampaign,
    utm_content: utmContent,
  });
};
