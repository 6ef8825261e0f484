import { type DrawerNavigationState, DrawerRouter, type ParamListBase } from '@react-navigation/native';
import type { DrawerParams } from '../routes/root';
import { type PlainNavigator, plainNavigator } from './plainNavigator';

type State = DrawerNavigationState<ParamListBase>;

/** The screens of the modes that don't show: each mode starts anew. */
const withoutOthers = (state: State): State => ({
  ...state,
  routes: state.routes.map((route, index) =>
    index === state.index || !route.state ? route : { ...route, state: undefined },
  ),
});

const createRouter = (options: object): ReturnType<typeof DrawerRouter> => {
  const router = DrawerRouter({ ...options, backBehavior: 'history' });
  return {
    ...router,
    getStateForRouteFocus: (state, key) => withoutOthers(router.getStateForRouteFocus(state, key)),
    getStateForAction: (state, action, config) => {
      const next = router.getStateForAction(state, action, config);
      return next?.stale === false ? withoutOthers(next as State) : next;
    },
  };
};

/** A drawer whose panel is never opened: it only switches among its routes. */
export const { Navigator: ModeSwitch, Screen: Mode }: PlainNavigator<keyof DrawerParams> =
  plainNavigator(createRouter);
