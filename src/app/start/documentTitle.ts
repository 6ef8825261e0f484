import type { Route } from '@react-navigation/native';
import { titleOf } from '@/flows/headers/TitleHeader';

/** The page of a spot is called as the spot. */
const spotTitleOf = ({ name, params = {} }: Route<string>) => {
  const spot: unknown = name === 'SpotDetailsScreen' && Reflect.get(params, 'spot');
  const title: unknown = spot instanceof Object && Reflect.get(spot, 'title');
  return typeof title === 'string' ? title : '';
};

/** "SpotDetailsScreen" is "Spot details". */
const wordsOf = (routeName: string) => {
  const words = routeName.replace(/(Screen|Loader|Modal|List|Test)$/, '').replace(/(?<=[a-z])[A-Z]/g, ' $&');
  return words.charAt(0) + words.slice(1).toLowerCase();
};

/** They show before their first screen is there. */
const NAVIGATORS = ['AppNavBarStack', 'AppDrawer', 'Guest', 'Host', 'GuestTabs', 'HostTabs', 'Modals'];

/** Until the screen is known. */
export const NO_TITLE = 'Fennock';

/** What a browser's tab calls the page. */
export const documentTitle = (options: { title?: string } = {}, route?: Route<string>) =>
  route && !NAVIGATORS.includes(route.name)
    ? `${titleOf({ route, options }) || spotTitleOf(route) || wordsOf(route.name)} | Fennock`
    : NO_TITLE;
