/*
 * Checks that an error thrown while a screen renders stays within that screen, gets reported, and
 * leaves two ways out. It runs a real `Stack` in a container, with a second screen that throws
 * until a flag is set.
 */
import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { crashReports } from '@/platform/crash-reports';
import { Text } from '@/ui/text/Text';
import { Stack } from './Stack';

let isMended = false;

const Visit = () => {
  if (!isMended) throw new Error('No such status');
  return <Text>Your visit</Text>;
};

const ROUTES = { List: { screen: () => () => <Text>All visits</Text> }, Visit: { screen: () => Visit } };

test('a fault is kept to its screen, is reported, and can be left or tried again', () => {
  // React tells of it too.
  jest.spyOn(console, 'error').mockImplementation();
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack routes={ROUTES} />
    </NavigationContainer>,
  );
  const openVisit = () => act(() => navigationRef.dispatch(CommonActions.navigate('Visit')));

  openVisit();
  expect(crashReports.recordError).toHaveBeenCalledWith(new Error('No such status'));
  fireEvent.press(screen.getByText('Go back'));
  expect(screen.getByText('All visits')).toBeTruthy();

  openVisit();
  // The flag has to change before the press, because "Try again" renders the same screen at once,
  // and it would throw as before.
  isMended = true;
  fireEvent.press(screen.getByText('Try again'));
  expect(screen.getByText('Your visit')).toBeTruthy();
});
