import type { Route } from '@react-navigation/native';

/** What a screen may tell its header at any time, as parameters of its own route. */
export interface HeaderParams {
  /** The title, unless the route has a fixed one. */
  pageTitle?: string;
  /** Runs before the screen is left. */
  onBackHandler?: () => void;
  /** The screen leaves by itself; the header only reports the press. */
  manualBack?: boolean;
  onDotsPress?: () => void;
  onFilterPress?: () => void;
  /** Marks the filter button: something is filtered. */
  showBadge?: boolean;
  onInfoPress?: () => void;
  onAddPress?: () => void;
  onEditPress?: () => void;
  onIconPress?: () => void;
  onCalendarPress?: () => void;
}

// A link can put a text under any of these names, so nothing is taken for what it should be.
export const headerParam = ({ params }: Route<string>, name: string): unknown =>
  params && Reflect.get(params, name);

export const callHeaderParam = (route: Route<string>, name: keyof HeaderParams) => {
  const callback = headerParam(route, name);
  if (typeof callback === 'function') callback();
};
