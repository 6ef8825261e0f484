import {
  type BottomTabBarProps,
  type BottomTabNavigationOptions,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import type { FunctionComponent } from 'react';
import { screenLayout } from './ScreenBoundary';
import type { RouteEntry } from './Stack';
import { tabVerbs } from './tabVerbs';

/** One line of a table of tabs. */
type TabEntry<Params = object | undefined> = Pick<RouteEntry<Params>, 'screen' | 'initialParams'> & {
  options?: BottomTabNavigationOptions;
};

/** The tabs in their order. */
export type TabTable<List extends object> = { [Name in keyof List]: TabEntry<List[Name]> };

interface TabsProps {
  /** A tab that is false is missing. */
  tabs: Record<string, TabEntry | false>;
  bar: FunctionComponent<BottomTabBarProps>;
  screenOptions: BottomTabNavigationOptions;
}

const { Navigator, Screen } = createBottomTabNavigator<ParamListBase>();

/** Turns a table into tabs. Back goes through the tabs visited. */
export const Tabs = ({ tabs, bar: Bar, screenOptions }: TabsProps) => (
  <Navigator
    backBehavior="history"
    screenOptions={screenOptions}
    screenLayout={screenLayout}
    tabBar={(props) => <Bar {...props} />}
    UNSTABLE_router={tabVerbs}
  >
    {Object.entries(tabs).map(
      ([name, tab]) =>
        tab && (
          <Screen
            key={name}
            name={name}
            getComponent={tab.screen}
            options={tab.options}
            initialParams={tab.initialParams}
          />
        ),
    )}
  </Navigator>
);
