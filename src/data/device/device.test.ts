/*
 * Checks the device helpers against mocked platform modules: the address a spot gives for
 * directions, the alert a failing calendar brings, and what a refused permission holds back. A
 * failure or refusal set with a `Once` mock is used up by one call, so a second call in the same
 * test gets the mock's usual answer.
 */
import { showAlert } from '@/platform/alert';
import { addCalendarEvent } from '@/platform/calendar';
import { facebook } from '@/platform/facebook';
import { links } from '@/platform/links';
import { permissions } from '@/platform/permissions';
import { readPosition } from '@/platform/position';
import { addEventToDeviceCalendar } from './deviceCalendar';
import { openDirectionToSpot } from './directions';
import { askTrackingPermission } from './permissions';
import { getCurrentUserPosition } from './position';

const directions = (destination: string) =>
  `https://www.google.com/maps/dir/?api=1&destination=${destination}`;

// Missing parts keep their place, so a null state gives `Seattle++US`. One odd character has all
// parts encoded: the `#` in the street also turns `Bay City` into `Bay%20City`.
test.each([
  [{ fullAddress: '12 Elm St, Seattle, WA 98101' }, '12 Elm St, Seattle, WA 98101'],
  [{ street: '12 Elm St', city: 'Seattle', state: null, country: 'US' }, '12 Elm St+Seattle++US'],
  [{ fullAddress: '5th & Pine #4' }, '5th%20%26%20Pine%20%234'],
  [{ street: '12 Elm St #4', city: 'Bay City' }, '12%20Elm%20St%20%234+Bay%20City++'],
])('directions to %j', (spot, destination) => {
  openDirectionToSpot(spot);
  expect(links.open).toHaveBeenCalledWith(directions(destination));
});

// A known message becomes the refusal alert, another `Error` shows its own message, and a thrown
// plain object is shown as JSON.
test.each([
  [new Error('permissionNotGranted'), 'Calendar unavailable', 'User denied access to calendar'],
  [new Error('No calendar app'), 'Something went wrong', 'No calendar app'],
  [{ code: 7 }, 'Something went wrong', '{"code":7}'],
])('a calendar that fails with %p is told', async (failure, title, message) => {
  jest.mocked(addCalendarEvent).mockRejectedValueOnce(failure);
  await addEventToDeviceCalendar({ title: 'Visit', startDate: '', endDate: '' });
  // The refusal alert also passes buttons, so only title and message are compared.
  expect(jest.mocked(showAlert).mock.calls[0]?.slice(0, 2)).toEqual([title, message]);
});

test('a refused position fails without a reason and reads nothing', async () => {
  jest.mocked(permissions.location).mockResolvedValueOnce(false);
  await expect(getCurrentUserPosition()).rejects.toBeUndefined();
  expect(readPosition).not.toHaveBeenCalled();
  // This call is not refused any more, which shows that the refusal before it was not remembered.
  expect(await getCurrentUserPosition()).toMatchObject({ latitude: 47.6 });
});

test('advertisers are told only with permission', async () => {
  jest.mocked(permissions.tracking).mockResolvedValueOnce(false);
  await askTrackingPermission();
  // Has to be checked before the second request, which does reach the SDK.
  expect(facebook.setAdvertiserTracking).not.toHaveBeenCalled();
  await askTrackingPermission();
  expect(facebook.setAdvertiserTracking).toHaveBeenCalledWith(true);
});
