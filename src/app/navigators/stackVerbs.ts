import {
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  type Router,
  type StackNavigationState,
} from '@react-navigation/native';
import { finished } from '@/flows/navigation/finished';

type State = StackNavigationState<ParamListBase>;

interface Target {
  name: string;
  params?: object;
}

const MODES = ['Guest', 'Host', 'SignUp'];

/** What lies over the modes, a sheet or a web page, opens them by name as every other screen does. */
const throughDrawer = (routeNames: string[], target: Target): Target =>
  MODES.includes(target.name) && routeNames.includes('AppDrawer')
    ? { ...target, name: 'AppDrawer', params: { screen: target.name, params: target.params } }
    : target;

type Subject = { id?: string; spot?: { id?: string } };

interface Page {
  params?: Partial<Record<string, Subject>> & Page & { screen?: string };
  state?: { routes: readonly object[] };
}

/** The parameters that tell which visit, spot or person a page is about, or which visit it is to book. */
const SUBJECT = [
  'reservation',
  'reservationId',
  'code',
  'details',
  'availableTime',
  'dogsCount',
  'spot',
  'spotId',
  'firstSpot',
  'user',
  'chat_member_id',
];

/**
 * A page that holds a stack is about what the page in it was opened for; a link may have opened it by its state.
 * A visit's id says it all: its spot is passed along only at times.
 */
const subjectOf = ({ params, state }: Page): string => {
  const inner = params ? params.screen && params : state?.routes.at(-1);
  if (inner) return subjectOf(inner);
  const subjects = SUBJECT.map((name) => params?.[name]?.id ?? params?.[name]?.spot?.id ?? params?.[name]);
  return params?.reservation?.id ?? JSON.stringify(subjects);
};

/** Never open twice: what holds the modes, their tabs, and one's own profile, opened with and without its person. */
const SINGLE = ['AppNavBarStack', 'AppDrawer', 'GuestTabs', 'HostTabs', 'GuestProfile'];

/** Links open some pages by a loader. */
const isLoaderOf = (page: string, name: string) => name.endsWith(`${page.replace('Screen', '')}Loader`);

export const holdsFinished = ({ routes }: NavigationState | PartialState<NavigationState>): boolean =>
  routes.some(({ key = '', state }) => finished.has(key) || (!!state && holdsFinished(state)));

/**
 * How the app's stacks take the verbs. "navigate" returns to a screen of that name that is open in the stack for the
 * same visit, spot or person and gives it the new parameters; without one it adds a screen. "push" always adds one,
 * "replace" swaps. A reset leaves the stack itself in place: whoever holds its key finds it again, and new screens
 * start with their initial parameters.
 */
export const stackVerbs = <Action extends NavigationAction>(
  router: Router<State, Action>,
): Pick<Router<State, Action>, 'getStateForAction'> => ({
  getStateForAction: (state, action, options) => {
    if (action.type === 'NAVIGATE') {
      const target = throughDrawer(state.routeNames, action.payload as Target);
      const isSame = (page: Page) => subjectOf(page) === subjectOf(target);
      const front = state.routes[state.index]!;
      if (isLoaderOf(front.name, target.name) && isSame(front)) {
        // What a message tells may have changed the page's record. A review holds typed text.
        if (front.name === 'Review') return state;
        return router.getStateForAction(state, { ...action, type: 'REPLACE', payload: target }, options);
      }
      const index = state.routes.findLastIndex(
        (page) => page.name === target.name && (SINGLE.includes(page.name) || isSame(page)),
      );
      const open = { ...state, index, routes: state.routes.slice(0, index + 1) };
      return index < 0
        ? router.getStateForAction(state, { ...action, type: 'PUSH', payload: target }, options)
        : router.getStateForAction(open, { ...action, payload: target }, options);
    }
    // A page that swaps itself may lie beneath another one by then.
    const isOwn = action.type === 'REPLACE' && state.routes.some(({ key }) => key === action.source);
    const next = router.getStateForAction(state, isOwn ? { ...action, target: state.key } : action, options);
    if (!next || !['RESET', 'REPLACE'].includes(action.type)) return next;
    const kept = new Set(next.routes.map(({ key }) => key));
    // What the app itself takes out of a stack is done.
    state.routes.filter(({ key }) => !kept.has(key)).forEach(({ key }) => finished.add(key));
    if (action.type === 'REPLACE') return next;
    const unsettled = { ...next, stale: true } as PartialState<State>;
    return { ...router.getRehydratedState(unsettled, options), key: state.key };
  },
});
