/*
 * Checks whose name the heading carries, depending on who is signed in, and that the list names
 * just what is verified.
 */
import { render, screen } from '@testing-library/react-native';
import { openMarketplace, WithClient } from '../../../tests/marketplace';
import { UserVerifiedInfo } from './UserVerifiedInfo';

const GUEST = 'guest@fennock.example';

// The last case has two missing ids, which are equal to each other; that must not make the record
// the viewer's own.
test.each([
  ['the person', GUEST, '1', 'Your verified information'],
  ['somebody else', GUEST, '2', "Gina's verified information"],
  ['nobody, of a person without an id', undefined, undefined, "Gina's verified information"],
])('seen by %s', async (_, viewer, id, heading) => {
  await openMarketplace(viewer);
  render(<UserVerifiedInfo userInfo={{ id, firstname: 'Gina', phoneNumberVerified: true }} />, {
    wrapper: WithClient,
  });
  expect(await screen.findByText(heading)).toBeOnTheScreen();
  expect(screen.getByText('Phone number')).toBeOnTheScreen();
  // The record has no `stripeVerified`, and a missing flag counts as not verified.
  expect(screen.queryByText('Identity')).toBeNull();
});
