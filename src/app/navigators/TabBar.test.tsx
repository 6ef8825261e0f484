/*
 * Tests `HostTabBar` with a made-up navigation object and a mocked number of unread conversations:
 * when a press leads to another tab, and when a dot is drawn.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useUnreadMessagesCount } from '@/data/operations/chat/UnreadMessagesProvider';
import { HostTabBar } from './host/HostTabBar';
import type { TabBarProps } from './TabBar';

jest.mock('@/data/operations/chat/UnreadMessagesProvider');

const openBar = (unread: number, defaultPrevented = false) => {
  jest.mocked(useUnreadMessagesCount).mockReturnValue(unread);
  // `emit` answers with `defaultPrevented`, as the real one does after asking the listeners, so a
  // test can play a listener that objects.
  const navigation = { emit: jest.fn(() => ({ defaultPrevented })), navigate: jest.fn() };
  const routes = ['Home', 'Chat', 'Reservations', 'Settings'].map((name) => ({ key: `key-${name}`, name }));
  render(<HostTabBar {...({ state: { index: 0, routes }, navigation } as unknown as TabBarProps)} />);
  return navigation;
};

test.each([
  ['opens another tab', 'Settings', false, [['Settings']]],
  ['stays on the focused tab', 'Home', false, []],
  ['stays when a listener says so', 'Settings', true, []],
])('a press %s', (_, name, prevented, expected) => {
  const { emit, navigate } = openBar(0, prevented);
  fireEvent.press(screen.getByText(name));
  // The event is expected in all three cases, even on the focused tab; only the call of `navigate`
  // differs.
  expect(emit).toHaveBeenCalledWith({ type: 'tabPress', target: `key-${name}`, canPreventDefault: true });
  expect(navigate.mock.calls).toEqual(expected);
});

// Three unread conversations still make a single dot, for it is no counter.
test.each([
  [0, 0],
  [3, 1],
])('with %i unread conversations there are %i dots', (unread, dots) => {
  openBar(unread);
  expect(screen.queryAllByTestId('unread')).toHaveLength(dots);
});
