import type { ParamListBase, Route } from '@react-navigation/native';
import {
  createStackNavigator,
  type StackNavigationOptions,
  type StackNavigationProp,
} from '@react-navigation/stack';
import type { FunctionComponent } from 'react';
import { useReducedMotion } from '@/platform/reduced-motion';
import { screenLayout } from './ScreenBoundary';
import { stackVerbs } from './stackVerbs';

export interface ScreenProps {
  route: Route<string>;
  navigation: StackNavigationProp<ParamListBase>;
}

/** One line of a table of routes. */
export interface RouteEntry<Params = object | undefined> {
  /** Gives the screen. It runs when the route is first opened: a `require` in it loads the screen only then. */
  screen: () => FunctionComponent<ScreenProps>;
  options?: StackNavigationOptions | ((screen: { route: Route<string> }) => StackNavigationOptions);
  initialParams?: Partial<Params>;
  /** Starts with the parameters that the stack was opened with. */
  inherits?: boolean;
}

/** The routes of a stack, the first one first. Every route of the parameter list has its line. */
export type RouteTable<List extends object> = { [Name in keyof List]: RouteEntry<List[Name]> };

interface StackProps<List extends object> {
  routes: RouteTable<List>;
  initialRouteName?: keyof List & string;
  screenOptions?: StackNavigationOptions;
  detachInactiveScreens?: boolean;
  /** What the stack was opened with, for the routes that inherit it. */
  params?: object;
}

const { Navigator, Screen } = createStackNavigator<ParamListBase>();

// Parameters that name one of the stack's screens are for that screen alone.
const inheritable = (params: object = {}) => ('screen' in params || 'state' in params ? {} : params);

/** Turns a table of routes into a stack. */
export const Stack = <List extends object>({
  routes,
  params,
  screenOptions,
  ...navigator
}: StackProps<List>) => {
  const isStill = useReducedMotion();
  return (
    <Navigator
      {...navigator}
      screenOptions={isStill ? { ...screenOptions, animation: 'none' } : screenOptions}
      screenLayout={screenLayout}
      UNSTABLE_router={stackVerbs}
    >
      {Object.entries<RouteEntry>(routes).map(([name, { screen, options, initialParams, inherits }]) => (
        <Screen
          key={name}
          name={name}
          getComponent={screen}
          options={options}
          initialParams={inherits ? { ...initialParams, ...inheritable(params) } : initialParams}
        />
      ))}
    </Navigator>
  );
};
