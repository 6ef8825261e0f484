import {
  createNavigatorFactory,
  type DrawerNavigationState,
  DrawerRouter,
  type DrawerRouterOptions,
  type ParamListBase,
  useNavigationBuilder,
} from '@react-navigation/native';
import type { FunctionComponent, ReactNode } from 'react';
import type { DrawerParams } from '../routes';

type State = DrawerNavigationState<ParamListBase>;

/** The screens of the modes that don't show: each mode starts anew. */
const withoutOthers = (state: State): State => ({
  ...state,
  routes: state.routes.map((route, index) =>
    index === state.index || !route.state ? route : { ...route, state: undefined },
  ),
});

const ModeRouter = (options: DrawerRouterOptions): ReturnType<typeof DrawerRouter> => {
  const router = DrawerRouter(options);
  return {
    ...router,
    getStateForRouteFocus: (state, key) => withoutOthers(router.getStateForRouteFocus(state, key)),
    getStateForAction: (state, action, config) => {
      const next = router.getStateForAction(state, action, config);
      return next?.stale === false ? withoutOthers(next as State) : next;
    },
  };
};

interface ModeSwitchProps {
  initialRouteName: keyof DrawerParams;
  children: ReactNode;
}

/**
 * A drawer whose panel is never opened: it only switches among its routes. It draws the focused one alone, so that
 * the mode it leaves goes away with all its screens.
 */
const ModeNavigator = ({ initialRouteName, children }: ModeSwitchProps) => {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(ModeRouter, {
    initialRouteName,
    backBehavior: 'history',
    children,
  });
  const focused = state.routes[state.index];
  return <NavigationContent>{focused && descriptors[focused.key]?.render()}</NavigationContent>;
};

interface Parts {
  Navigator: FunctionComponent<ModeSwitchProps>;
  Screen: FunctionComponent<{ name: keyof DrawerParams; getComponent: () => FunctionComponent }>;
}

const { Navigator: ModeSwitch, Screen: Mode }: Parts = createNavigatorFactory(ModeNavigator)();

export { Mode, ModeSwitch };
