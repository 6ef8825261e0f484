import { useEffect, useState } from 'react';
import { SEARCHED_PLACE } from '@/data/client/storageKeys';
import { store } from '@/platform/store';

const locationOf = (params: object) =>
  'location' in params && typeof params.location === 'string' ? params.location : '';

/** The name of the place searched: the one picked, else that of the link to the search, else the last one. */
export const useShownPlace = (params?: object) => {
  const [lastAddress, setLastAddress] = useState('');
  const [picked, setPicked] = useState<{ place: string; params?: object }>();
  // Another link is another search.
  const isPicked = picked && picked.params === params;
  const place = isPicked ? picked.place : params ? locationOf(params) : lastAddress;

  useEffect(() => {
    if (!params) void store.getItem(SEARCHED_PLACE).then((last) => setLastAddress(last ?? ''));
    else if (!locationOf(params)) void store.setItem(SEARCHED_PLACE, '');
  }, [params]);

  useEffect(() => {
    if (place) void store.setItem(SEARCHED_PLACE, place);
  }, [place]);

  return [place, (next: string) => setPicked({ place: next, params })] as const;
};
