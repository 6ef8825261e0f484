import { send } from '@/data/analytics/send';
import { parseStored } from '@/data/client/parseStored';
import { SEARCH_FILTERS, SEARCHED_PLACE, SEARCHED_REGION, UUID } from '@/data/client/storageKeys';
import { readInitialLocation } from '@/data/device/initialLocation';
import { randomUuid } from '@/platform/random';
import { store } from '@/platform/store';

const nameInstallation = async () => {
  if (await store.getItem(UUID)) return;
  await Promise.all([
    store.setItem(UUID, randomUuid()),
    // Two A/B tests treat new installations apart.
    store.multiSet([
      ['newFortyCreditMax', '1'],
      ['playmates', '1'],
    ]),
  ]);
};

/** The day that someone searched for last time has passed by now. */
const forgetSearchedTimes = async () => {
  const stored = parseStored<Record<string, unknown>>(await store.getItem(SEARCH_FILTERS));
  const { availableDates, availableTimes, ...filter } = stored ?? {};
  if (availableDates === undefined && availableTimes === undefined) return;
  await store.setItem(SEARCH_FILTERS, JSON.stringify(filter));
};

/** Brings what the device keeps into the state in which a start expects it. */
export const prepareStoredItems = () =>
  Promise.all([
    send(nameInstallation),
    send(() => store.setItem(SEARCHED_PLACE, '')),
    send(() => store.setItem(SEARCHED_REGION, '')),
    send(forgetSearchedTimes),
    send(readInitialLocation),
  ]);
