import { type DrawerNavigationState, DrawerRouter, type ParamListBase } from '@react-navigation/native';
import type { DrawerParams } from '../routes/root';
import { type PlainNavigator, plainNavigator } from './plainNavigator';

type State = DrawerNavigationState<ParamListBase>;

/**
 * Each mode starts anew. The navigation itself clears away the screens of the one that is left, but for remnants after a
 * browser's "back".
 */
const withoutRemnants = (state: State): State => ({
  ...state,
  routes: state.routes.map((route, index) =>
    index === state.index || !route.state ? route : { ...route, state: undefined },
  ),
});

const createRouter = (options: object): ReturnType<typeof DrawerRouter> => {
  const router = DrawerRouter({ ...options, backBehavior: 'history' });
  return {
    ...router,
    getStateForAction: (state, action, config) =>
      router.getStateForAction(withoutRemnants(state), action, config),
  };
};

/** A drawer whose panel is never opened: it only switches among its routes. */
export const { Navigator: ModeSwitch, Screen: Mode }: PlainNavigator<keyof DrawerParams> =
  plainNavigator(createRouter);
