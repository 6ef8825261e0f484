/*
 * Opens the screen, posts the message a page would send about its address, and reads the header
 * that results. The table covers the choice between arrow and cross together with the title; the
 * last test covers what the arrow does when the web view can't go back.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { baseUrl } from '@/data/client/environment';
import type { WebViewParams } from '../routes/shared';
import { WebViewScreen } from './WebViewScreen';

const HELP = 'https://help.example';

const open = async (params: WebViewParams) => {
  const goBack = jest.fn();
  render(<WebViewScreen route={{ params }} navigation={{ goBack }} />);
  // The web view appears only after the access token has loaded, so it has to be waited for.
  const page = await screen.findByTestId('web-view');
  const goTo = (origin: string, pathname: string) =>
    fireEvent(page, 'message', JSON.stringify({ type: 'navigate', params: { origin, pathname } }), origin);
  const header = () => [
    screen.getByRole('button').props.accessibilityLabel,
    screen.getByRole('heading').props.children,
  ];
  return { goBack, goTo, header };
};

// In the first row '/host/' counts as the opening page, because a slash at the end is ignored in
// that comparison. The title is looked up by the exact path, so it stays empty. On another origin
// the title is the caller's or empty, even for a path the app knows.
test.each<[opened: WebViewParams, origin: string, pathname: string, wayOut: string, title: string]>([
  [{ path: 'host' }, baseUrl, '/host/', 'Close', ''],
  [{ path: 'host' }, baseUrl, '/guest_messages', 'Back', 'Inbox'],
  [{ path: 'host', pageTitle: 'Hosting' }, baseUrl, '/terms', 'Back', 'Hosting'],
  [{ path: 'host' }, baseUrl, '/users/sign_in', 'Close', 'Sign in'],
  [{ path: 'host_account/spots/7/edit' }, baseUrl, '/host', 'Close', 'Host'],
  [{ path: 'host' }, HELP, '/guest_messages', 'Back', ''],
  [{ path: 'host' }, 'null', 'blank', 'Close', ''],
  [{ url: HELP }, HELP, '/', 'Close', ''],
  [{ url: `${HELP}/a?b=1` }, HELP, '/a', 'Close', ''],
  [{ url: HELP, pageTitle: 'Help' }, HELP, '/users/sign_in', 'Close', 'Help'],
  [{ url: HELP, pageTitle: 'Help' }, HELP, '/host', 'Back', 'Help'],
])('opened at %j, the header for %s%s says %s and "%s"', async (opened, origin, pathname, wayOut, title) => {
  const { goTo, header } = await open(opened);
  goTo(origin, pathname);
  expect(header()).toEqual([wayOut, title]);
});

test('without a page to go back to, the arrow closes the screen', async () => {
  const onBack = jest.fn();
  const { goTo, goBack } = await open({ path: 'host', onBack });
  goTo(baseUrl, '/redirected');
  // The page's `goBack` gives nothing truthy here, so the press falls through to `close`, which
  // calls both callbacks.
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(onBack).toHaveBeenCalledTimes(1);
  expect(goBack).toHaveBeenCalledTimes(1);
});
