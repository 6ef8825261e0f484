import {
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  type Router,
  StackActions,
  type StackNavigationState,
} from '@react-navigation/native';
import { finished } from '@/flows/navigation/finished';

type State = StackNavigationState<ParamListBase>;

interface Target {
  name: string;
  params?: object;
  pop?: boolean;
}

const MODES = ['Guest', 'Host', 'SignUp'];

/** What lies over the modes, a sheet or a web page, opens them by name as every other screen does. */
const throughDrawer = (routeNames: string[], target: Target): Target =>
  MODES.includes(target.name) && routeNames.includes('AppDrawer')
    ? { ...target, name: 'AppDrawer', params: { screen: target.name, params: target.params } }
    : target;

type Params = Partial<Record<string, { id?: string; spot?: { id?: string } }>>;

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
  'currentSpot',
  'user',
];

const subjectOf = (params: Params) =>
  JSON.stringify(SUBJECT.map((name) => params[name]?.id ?? params[name]?.spot?.id ?? params[name]));

/** One's own profile is opened with and without its person. */
const isAboutOther = (before: Params = {}, after: Params = {}) =>
  subjectOf(before) !== subjectOf({ user: before.user, ...after });

export const holdsFinished = ({ routes }: NavigationState | PartialState<NavigationState>): boolean =>
  routes.some(({ key = '', state }) => finished.has(key) || (!!state && holdsFinished(state)));

/**
 * How the app's stacks take the verbs. "navigate" returns to a screen of that name that is open in the stack and
 * gives it the new parameters; for another visit, spot or person the screen begins anew. "push" always adds one,
 * "replace" swaps. A reset leaves the stack itself in place: whoever holds its key finds it again, and new screens
 * start with their initial parameters.
 */
export const stackVerbs = <Action extends NavigationAction>(
  router: Router<State, Action>,
): Pick<Router<State, Action>, 'getStateForAction'> => ({
  getStateForAction: (state, action, options) => {
    if (action.type === 'NAVIGATE') {
      const target = throughDrawer(state.routeNames, action.payload as Target);
      const payload = { ...target, pop: target.pop ?? true };
      const next = router.getStateForAction(state, { ...action, payload }, options);
      const page = next?.routes.at(-1);
      const open = state.routes.find(({ key }) => key === page?.key);
      if (!next || !page || !open || !isAboutOther(open.params, page.params)) return next;
      const { name, params } = page;
      return router.getStateForAction(next as State, StackActions.replace(name, params) as never, options);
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
