import { TrackEvent } from '@/data/analytics/events';
import { trackGuestEvent } from '@/data/analytics/personEvents';
import { graphqlClient } from '@/data/client/graphqlClient';
import { shareMessage } from '@/data/device/shareMessage';
import { SEARCH_SHORT_URL } from '@/data/operations/spots/spotLinks';
import { showAlert } from '@/platform/alert';
import type { SearchFilter } from '../searchFilter';
import type { Boundaries } from './mapRegions';
import { placeToSearch } from './searchRequest';

const getLink = async (
  { availableDates, ...filter }: SearchFilter,
  boundaries: Boundaries,
  place: string,
) => {
  const variables = {
    ...placeToSearch(boundaries),
    // In a link the days are points in time. At noon in UTC most of the world has the same date.
    filters: { ...filter, availableDates: availableDates?.map((day) => `${day}T12:00:00.000Z`) },
    utmMedium: 'mobileapp',
    utmSource: 'search_share',
    location: place,
  };
  const { data } = await graphqlClient.query({ query: SEARCH_SHORT_URL, variables });
  return data?.shareListingsLink;
};

/** Offers a link that opens this search. */
export const shareSearch = async (searchFilter: SearchFilter, boundaries: Boundaries, place: string) => {
  try {
    const link = await getLink(searchFilter, boundaries, place);
    if (link) shareMessage(link);
    trackGuestEvent(TrackEvent.ShareSearch);
  } catch {
    showAlert('Error', 'Please, try again later');
  }
};
