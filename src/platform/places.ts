/** What a typed text may mean. */
export interface PlaceSuggestion {
  place_id: string;
  description: string;
  structured_formatting: { main_text: string; secondary_text?: string };
}

export interface AddressComponent {
  types: readonly string[];
  long_name: string;
}

export interface PlaceDetails {
  geometry: { location: { lat: number; lng: number } };
  /** Only where they were asked for. */
  address_components?: readonly AddressComponent[];
}

export type PlaceFields = 'geometry' | 'geometry,address_components';

/** The search of a service that answers like the Google Places web service. */
export const placeSearch = (serviceUrl: string, key: string) => {
  const ask = async (request: string, parameters: Record<string, string>, signal: AbortSignal) => {
    const query = new URLSearchParams({ ...parameters, key, language: 'en' });
    const response = await fetch(`${serviceUrl}/maps/api/place/${request}/json?${query}`, { signal });
    return response.json();
  };
  return {
    findPlaces: async (input: string, signal: AbortSignal): Promise<PlaceSuggestion[]> =>
      (await ask('autocomplete', { input }, signal)).predictions ?? [],
    /** None when the service doesn't know the place, or refuses. */
    getDetails: async (
      place_id: string,
      fields: PlaceFields,
      signal: AbortSignal,
    ): Promise<PlaceDetails | undefined> => (await ask('details', { place_id, fields }, signal)).result,
  };
};
