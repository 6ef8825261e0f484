/*
 * Calls `checkSpotIsLive` twice for one spot, which goes off in between, so a remembered first
 * answer would fail the second check.
 */
import { showAlert } from '@/platform/alert';
import { openMarketplace } from '../../../../tests/marketplace';
import { checkSpotIsLive } from './checkSpotIsLive';

test('asks the server each time, and leads back from a spot that went off', async () => {
  const { marketplace } = await openMarketplace('guest@fennock.example');
  const spot = marketplace.spots.find(({ live }) => live)!;
  const navigation = { popToTop: jest.fn() };
  expect(await checkSpotIsLive(spot.id, navigation)).toBe(true);
  expect(showAlert).not.toHaveBeenCalled();

  spot.live = false;
  expect(await checkSpotIsLive(spot.id, navigation)).toBe(false);
  const [title, , buttons] = jest.mocked(showAlert).mock.calls[0]!;
  expect(title).toBe('Sorry');
  // The alert is a mock, so its button is pressed by hand; going back happens in that handler.
  buttons?.[0]?.onPress?.();
  expect(navigation.popToTop).toHaveBeenCalled();
});
