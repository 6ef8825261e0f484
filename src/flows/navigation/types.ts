import type { NavigationProp, NavigationState, ParamListBase } from '@react-navigation/native';

/** The navigation of any screen. */
export type Navigation = Pick<
  NavigationProp<ParamListBase, string, string | undefined, NavigationState>,
  'getParent' | 'getState' | 'navigate'
>;

/** A screen to open, with its parameters; those of a navigator name one of its own screens. */
export interface Target {
  screen: string;
  params?: object;
}
