import type { NavigationState, PartialState } from '@react-navigation/native';
import { type LinkPath, linkPaths } from './paths';

type State = PartialState<NavigationState>;
type AnyState = State | NavigationState;

/** What stands beneath a linked screen, so that going back leads somewhere. */
const FIRST_ROUTES: Partial<Record<string, string>> = {
  AppNavBarStack: 'AppDrawer',
  Host: 'HostTabs',
  Reservations: 'ReservationsList',
  Guest: 'GuestTabs',
  Explore: 'Home',
  Playmates: 'PlaymatesStart',
};

const isParameter = (segment: string) => segment.startsWith(':');
const parameterName = (segment: string) => segment.replace(/^:|\?$/g, '');

/** A segment with a stray "%" counts as it is written. */
const decoded = (segment: string) => {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
};

/** The texts of the path's parameters; nothing when the address is another one. */
const matchPath = ({ path }: LinkPath, address: string) => {
  const expected = path.split('/');
  const segments = address.split('/').map(decoded);
  if (segments.length > expected.length) return undefined;
  const values = new Map<string, string[]>();
  for (const [index, part] of expected.entries()) {
    const segment = segments[index];
    if (segment === undefined ? !part.endsWith('?') : !isParameter(part) && segment !== part)
      return undefined;
    if (segment !== undefined && isParameter(part)) values.set(parameterName(part), [segment]);
  }
  return values;
};

const stackTo = (parent: string, [name = '', ...deeper]: readonly string[], params: object): State => {
  const first = FIRST_ROUTES[parent];
  const route = deeper.length ? { name, state: stackTo(name, deeper, params) } : { name, params };
  return first && first !== name
    ? { index: 1, routes: [{ name: first }, route] }
    : { index: 0, routes: [route] };
};

/** The screens that a link leads to. Its query wins over its path: push messages rely on that. */
export const getStateFromPath = (link: string): State | undefined => {
  const {
    path = '',
    query = '',
    hash = '',
  } = /^\/*(?<path>[^?#]*?)\/*(?:\?(?<query>[^#]*))?(?<hash>#.*)?$/.exec(link)?.groups ?? {};
  for (const linkPath of linkPaths) {
    const values = matchPath(linkPath, linkPath.path.includes('#') ? path + hash : path);
    if (!values) continue;
    const search = new URLSearchParams(query);
    for (const name of search.keys()) values.set(name, search.getAll(name));
    const params = Object.fromEntries(
      [...values].flatMap(([name, texts]) => {
        const value = linkPath.read(name, texts);
        return value === undefined ? [] : [[name, value]];
      }),
    );
    return {
      routes: [{ name: 'AppNavBarStack', state: stackTo('AppNavBarStack', linkPath.routes, params) }],
    };
  }
  return undefined;
};

/** How a parameter stands in an address. Records other than these and functions stay out of it. */
const addressTexts = (value: unknown): string[] => {
  if (Array.isArray(value)) return value.flatMap(addressTexts);
  if (typeof value !== 'object' || value === null)
    return ['string', 'number', 'boolean'].includes(typeof value) ? [String(value)] : [];
  if ('id' in value) return addressTexts(value.id);
  return 'spot' in value ? addressTexts(value.spot) : [];
};

/** The address of the screen in front, for the browser's address bar; "/" for a screen that no link leads to. */
export const getPathFromState = (state: AnyState): string => {
  const names: string[] = [];
  let params: object = {};
  for (let current: AnyState | undefined = state; current;) {
    const route: AnyState['routes'][number] | undefined =
      current.routes[current.index ?? current.routes.length - 1];
    if (!route) break;
    names.push(route.name);
    params = route.params ?? {};
    current = route.state;
  }
  const linkPath = linkPaths.find(({ routes }) => ['AppNavBarStack', ...routes].join() === names.join());
  if (!linkPath) return '/';

  const values = new Map(Object.entries(params).map(([name, value]) => [name, addressTexts(value)]));
  const segments = linkPath.path.split('/').map((part) => {
    // The browser doesn't hand over what stands after a "#", so that is written into the path.
    if (!isParameter(part)) return encodeURIComponent(part);
    const name = parameterName(part);
    const [value] = values.get(name) ?? [];
    values.delete(name);
    return value && encodeURIComponent(value);
  });
  const query = new URLSearchParams();
  for (const [name, texts] of values)
    if (linkPath.read(name, texts) !== undefined) texts.forEach((value) => query.append(name, value));
  return `/${segments.filter(Boolean).join('/')}?${query}`.replace(/\?$/, '');
};

interface Screens {
  initialRouteName?: string;
  screens: Record<string, Screens>;
}

/** The tree of linked navigators, by which the navigation library tells where a link has to open. */
const screensBelow = (name: string, chains: readonly (readonly string[])[]): Screens => {
  const children = new Set(chains.flatMap(([first]) => first ?? []));
  const screens = [...children].map((child) => {
    const below = chains.filter(([first]) => first === child).map(([, ...rest]) => rest);
    return [child, screensBelow(child, below)] as const;
  });
  return { initialRouteName: FIRST_ROUTES[name], screens: Object.fromEntries(screens) };
};

export const linkedScreens = {
  screens: {
    AppNavBarStack: screensBelow(
      'AppNavBarStack',
      linkPaths.map(({ routes }) => routes),
    ),
  },
};
