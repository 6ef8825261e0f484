import type { ParamListBase, RouteProp } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { GuestParams } from './guest';
import type { HostParams } from './host';
import type { AppNavBarParams, DrawerParams } from './root';

type ScreenProps<Name extends keyof List, List extends ParamListBase, Mode extends ParamListBase> = {
  route: RouteProp<List, Name>;
  /** Opens the screens of its own stack, and those of the navigators around it. */
  navigation: StackNavigationProp<List & Omit<Mode & DrawerParams & AppNavBarParams, keyof List>, Name>;
};

/** What a screen of guest mode gets: `GuestScreenProps<'Extras'>`, or with the list of a stack inside it. */
export type GuestScreenProps<Name extends keyof List, List extends ParamListBase = GuestParams> = ScreenProps<
  Name,
  List,
  GuestParams
>;

export type HostScreenProps<Name extends keyof List, List extends ParamListBase = HostParams> = ScreenProps<
  Name,
  List,
  HostParams
>;
