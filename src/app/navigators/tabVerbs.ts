import type { NavigationAction, ParamListBase, Router, TabNavigationState } from '@react-navigation/native';

type State = TabNavigationState<ParamListBase>;

/** Not everybody has this tab, but everybody can get a link to it. */
const OPTIONAL_TAB = 'Playmates';

/** "navigate" to a tab that this person doesn't have opens the first one. */
export const tabVerbs = <Action extends NavigationAction>(
  router: Router<State, Action>,
): Pick<Router<State, Action>, 'getStateForAction'> => ({
  getStateForAction: (state, action, options) => {
    const { name } = (action.payload ?? {}) as { name?: string };
    const isMissing = name === OPTIONAL_TAB && !state.routeNames.includes(name);
    if (action.type !== 'NAVIGATE' || !isMissing) return router.getStateForAction(state, action, options);
    return router.getStateForAction(state, { ...action, payload: { name: state.routeNames[0] } }, options);
  },
});
