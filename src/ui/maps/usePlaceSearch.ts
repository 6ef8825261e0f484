import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { googleApiKey, placesUrl } from '@/data/client/environment';
import { within } from '@/data/client/within';
import { type PlaceDetails, type PlaceFields, placeSearch, type PlaceSuggestion } from '@/platform/places';
import type { PlaceFieldHandle } from '../buttons/InputClearButton';

export interface PlaceField extends PlaceFieldHandle {
  getAddressText: () => string;
}

const { findPlaces, getDetails } = placeSearch(placesUrl, googleApiKey);

/** Time for the next letter before the places are asked for. */
const TYPING_PAUSE = 250;

/** Whoever has chosen a place waits for its details. */
const DETAILS_LIMIT = 10_000;

/**
 * The text of a place field and the places that it suggests. `onChoose` gets the chosen one with its details,
 * or without when they can't be had. A search that fails suggests nothing.
 */
export const usePlaceSearch = (
  ref: Ref<PlaceField>,
  onChoose: (place: PlaceSuggestion, details?: PlaceDetails) => void,
  startText = '',
  fields: PlaceFields = 'geometry',
) => {
  const [text, setText] = useState(startText);
  const [sought, setSought] = useState('');
  const [suggestions, setSuggestions] = useState<PlaceSuggestion[]>([]);
  const choice = useRef<AbortController>(undefined);

  useEffect(() => {
    if (!sought) return;
    const search = new AbortController();
    const show = (places: PlaceSuggestion[]) => !search.signal.aborted && setSuggestions(places);
    const timer = setTimeout(() => {
      findPlaces(sought, search.signal).then(show, () => show([]));
    }, TYPING_PAUSE);
    return () => {
      clearTimeout(timer);
      search.abort();
    };
  }, [sought]);

  useEffect(() => () => choice.current?.abort(), []);

  const seek = (input: string) => {
    setSought(input);
    if (!input) setSuggestions([]);
  };

  const changeText = (typed: string) => {
    setText(typed);
    seek(typed.trim());
  };

  const choose = async (place: PlaceSuggestion) => {
    setText(place.description);
    seek('');
    choice.current?.abort();
    const { signal } = (choice.current = new AbortController());
    const details = await within(DETAILS_LIMIT, getDetails(place.place_id, fields, signal)).catch(
      () => undefined,
    );
    if (!signal.aborted) onChoose(place, details);
  };

  useImperativeHandle(ref, () => ({
    setAddressText: setText,
    getAddressText: () => text,
    handleChangeText: changeText,
  }));

  return { text, changeText, suggestions, choose };
};
