import { StackActions } from '@react-navigation/native';
import { openScreens } from '../navigation/modes';
import { navigationRef } from '../navigation/navigationRef';

/**
 * Closes the sheet that a person signed in on. A plain "back" of the screen below could close that screen instead.
 */
export const closeLoginModal = () => {
  const screens = openScreens('Guest');
  const sheet = screens?.routes.find(({ name }) => name === 'LoginModal');
  if (sheet) navigationRef.dispatch({ ...StackActions.pop(), source: sheet.key, target: screens?.key });
};
