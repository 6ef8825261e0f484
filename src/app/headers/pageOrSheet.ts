import type { Route } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { webViewOptions } from '@/flows/headers/headerOptions';
import { headerParam } from '@/flows/headers/headerParams';

/** Opened as a sheet (`modalMode`), a screen slides up and draws its own way out. */
export const pageOrSheet =
  (page: StackNavigationOptions) =>
  ({ route }: { route: Route<string> }) =>
    headerParam(route, 'modalMode') === true ? webViewOptions : page;
