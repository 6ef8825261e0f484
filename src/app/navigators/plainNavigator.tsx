/*
 * Builds a navigator around a given router: the router's state says which route has the focus, and
 * the component renders that route's descriptor and no other. `createNavigatorFactory` pairs the
 * component with the `Screen` that declares its routes.
 */
import {
  createNavigatorFactory,
  type DefaultRouterOptions,
  type NavigationAction,
  type NavigationState,
  type Router,
  useNavigationBuilder,
} from '@react-navigation/native';
import type { FunctionComponent, ReactNode } from 'react';

interface NavigatorProps<Name> {
  initialRouteName?: Name;
  children: ReactNode;
}

export interface PlainNavigator<Name> {
  Navigator: FunctionComponent<NavigatorProps<Name>>;
  Screen: FunctionComponent<{ name: Name; getComponent: () => FunctionComponent }>;
}

/** Draws the focused route alone with nothing around it, so that the one it leaves goes away with all its screens. */
export const plainNavigator = <State extends NavigationState, Action extends NavigationAction>(
  createRouter: (options: DefaultRouterOptions) => Router<State, Action>,
): PlainNavigator<string> => {
  const Navigator = (options: NavigatorProps<string>) => {
    const { state, descriptors, NavigationContent } = useNavigationBuilder(createRouter, options);
    const focused = state.routes[state.index];
    // `NavigationContent` gives the rendered screen the navigator's context, so it has to wrap it.
    // An index without a route draws nothing.
    return <NavigationContent>{focused && descriptors[focused.key]?.render()}</NavigationContent>;
  };
  return createNavigatorFactory(Navigator)();
};
