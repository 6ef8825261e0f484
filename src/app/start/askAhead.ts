import { send } from '@/data/analytics/send';
import { askMeanwhile, type Question } from '@/data/client/askMeanwhile';
import { FastStore } from '@/data/client/fastStore';
import { readSession } from '@/data/client/session/storedSession';
import { FIRST_SCREEN } from '@/data/client/storageKeys';
import { GET_API_KEYS } from '@/data/operations/apiKeys';
import {
  UPCOMING_RESERVATIONS_COUNT,
  VISITS_COUNT,
  VISITS_NOW,
} from '@/data/operations/bookings/hostReservations';
import { USER_PAYOUT_ACCOUNT } from '@/data/operations/earnings/hostEarnings';
import { USER_FOR_HOME } from '@/data/operations/home';
import { HOST_SPOTS } from '@/data/operations/spots/hostSpots';
import { QUERY_GET_PROBABILITY } from '@/data/operations/testProbabilities';
import { links } from '@/platform/links';
import { HOME_RESERVATIONS_REVIEW } from '@/sections/home/documents';
import { firstSearch } from '@/sections/search/results/firstSearch';
import type { firstScreen } from '../navigators/firstScreens';
import { PLAYMATES_TEST } from '../navigators/guest/usePlaymatesGroup';
import { initialNotification } from '../push/initialNotification';

type FirstScreen = ReturnType<typeof firstScreen>;

const GUEST_TABS: Question = { query: QUERY_GET_PROBABILITY, variables: { tests: [PLAYMATES_TEST] } };

/** What the server is asked when the app opens on a screen, with the same variables as by the screen itself. */
const QUESTIONS: Record<FirstScreen, () => Promise<Question[]>> = {
  landing: async () => [],
  search: async () => [GUEST_TABS, await firstSearch()],
  home: async () => [
    GUEST_TABS,
    { query: USER_FOR_HOME, fetchPolicy: 'cache-first' },
    { query: HOME_RESERVATIONS_REVIEW, fetchPolicy: 'cache-and-network' },
  ],
  host: async () => [
    VISITS_COUNT,
    { query: HOST_SPOTS },
    VISITS_NOW,
    { query: UPCOMING_RESERVATIONS_COUNT },
    { query: USER_PAYOUT_ACCOUNT },
  ],
};

/**
 * Asks now what the first screen would ask only after the answers about the user. It goes by the screen of the last
 * start; a link may lead anywhere.
 */
export const askAhead = () =>
  send(async () => {
    askMeanwhile({ query: GET_API_KEYS, fetchPolicy: 'cache-first' });
    const { userToken } = await readSession();
    if (!userToken || (await links.initial()) || (await initialNotification())) return;
    const last = FastStore.getString(FIRST_SCREEN) as FirstScreen | undefined;
    // Nobody remembers the screen yet: it may be either one of a guest's.
    const screens: FirstScreen[] = last ? [last] : ['search', 'home'];
    const questions = await Promise.all(screens.map((screen) => QUESTIONS[screen]()));
    new Set(questions.flat()).forEach(askMeanwhile);
  });
