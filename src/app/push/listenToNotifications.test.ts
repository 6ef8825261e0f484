/*
 * Registers the app's listeners once, picks the registered callbacks out of the mocked platform
 * modules, and calls them as the phone would. What comes out is watched through `notifications`
 * and through the mocked `show`.
 */
import { localNotifications } from '@/platform/notifications';
import { push } from '@/platform/push';
import { initialNotification } from './initialNotification';
import { listenToNotifications } from './listenToNotifications';
import { notifications } from './notifications';

const message = (id: string) => ({ id, title: 'Rex', body: 'Woof', data: { type: 'messages' } });

// Has to come before `listenToNotifications`, which starts the lookup for the tap that opened the
// app. Once found, that notification is kept.
jest.mocked(push.initialMessage).mockResolvedValueOnce(message('start'));
listenToNotifications();
const [report] = jest.mocked(push.onMessage).mock.calls[0]!;
const [reportOpened] = jest.mocked(push.onOpened).mock.calls[0]!;
const [reportPressed] = jest.mocked(localNotifications.onPressed).mock.calls[0]!;

/**
 * `onOpened` awaits the lookup before it triggers anything, so a timer lets those promises finish.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

test('the tap that starts the app opens once, each later one too', async () => {
  const opened = jest.fn();
  const end = notifications.subscribe(({ id }) => opened(id));
  expect(await initialNotification()).toMatchObject({ id: 'start' });
  reportOpened(message('start'));
  reportOpened(message('later'));
  reportPressed({ id: 'local', data: {} });
  reportPressed({ id: 'button', data: {} }, 'reply');
  await settle();
  // `start` is left out as the app opened with it already, and `button` because a press with an
  // action goes to the `action` event.
  expect(opened.mock.calls).toEqual([['later'], ['local']]);

  end();
  reportOpened(message('last'));
  await settle();
  expect(opened).toHaveBeenCalledTimes(2);
});

test('a message that arrives while the app is on screen is shown, unless it only carries data', () => {
  const logged = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const heard = jest.fn();
  // Subscribed first, so it throws before `heard` gets its turn; the error is caught per handler,
  // and `heard` still gets both messages.
  notifications.subscribeOn('message', () => {
    throw new Error('a handler that fails');
  });
  notifications.subscribeOn('message', heard);
  report(message('1'));
  // Neither title nor body, so nothing is shown, yet the `message` event is still triggered.
  report({ id: '2', data: { type: 'messages' } });
  expect(localNotifications.show).toHaveBeenCalledTimes(1);
  expect(localNotifications.show).toHaveBeenCalledWith({
    title: 'Rex',
    text: 'Woof',
    data: { type: 'messages' },
    channel: 'fcm_fallback_notification_channel',
  });
  expect(heard).toHaveBeenCalledTimes(2);
  expect(logged).toHaveBeenCalledTimes(2);
});
