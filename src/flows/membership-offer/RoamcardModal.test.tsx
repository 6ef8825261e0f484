/*
 * Plays the membership sheet through for five people, from the headline they see to the callbacks
 * after a press. Each case prepares a membership in the test marketplace, renders the sheet,
 * presses one button and lets the pending delays finish. The check before that last step matters
 * most: no callback may run while the sheet is still hiding.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { finishDelays } from '@/ui/sheet/afterDelay';
import { openMarketplace, WithClient } from '../../../tests/marketplace';
import { RoamcardModal } from './RoamcardModal';

const fortyCredits = { appFortyCreditMaxMobile: true };

// `events` is in the order of the calls: "learn more" has to come before "hidden". Closing the
// offer by "Close" must not count as a wish to learn more.
test.each`
  person                     | membership   | testGroups      | headline                                        | button          | events
  ${'a member'}              | ${'active'}  | ${fortyCredits} | ${'You are a member!'}                          | ${'Done'}       | ${['hidden']}
  ${'a former member'}       | ${'ended'}   | ${fortyCredits} | ${'Become a member!'}                           | ${'Learn more'} | ${['learn more', 'hidden']}
  ${'a guest of the group'}  | ${undefined} | ${fortyCredits} | ${'Get 40 FREE credits for your first booking'} | ${'Learn more'} | ${['learn more', 'hidden']}
  ${'a guest of no group'}   | ${undefined} | ${undefined}    | ${'Get 10 FREE credits!'}                       | ${'Learn more'} | ${['learn more', 'hidden']}
  ${'a guest who closes it'} | ${undefined} | ${undefined}    | ${'Get 10 FREE credits!'}                       | ${'Close'}      | ${['hidden']}
`('$person sees "$headline"', async ({ membership, testGroups, headline, button, events }) => {
  const { marketplace } = await openMarketplace('guest@fennock.example');
  const active = membership === 'active';
  const [guest] = marketplace.people;
  // "active" looks for an active membership and "ended" for an inactive one. Without a membership
  // `held` is undefined, and the assignment below lands on a throwaway object.
  const held = membership && marketplace.memberships.find((candidate) => candidate.active === active);
  Object.assign(held ?? {}, { userId: guest?.id });

  const happened: string[] = [];
  render(
    <RoamcardModal
      testGroups={testGroups}
      onLearnPress={() => happened.push('learn more')}
      onModalHide={() => happened.push('hidden')}
    />,
    { wrapper: WithClient },
  );
  // Has to wait: as long as no user is loaded, the sheet shows the offer for a guest without a
  // trial, even to a member.
  expect(await screen.findByText(headline)).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: button }));
  // The press has only started the closing.
  expect(happened).toEqual([]);
  act(finishDelays);
  expect(happened).toEqual(events);
});
