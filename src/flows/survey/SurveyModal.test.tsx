/*
 * Runs the survey against a test marketplace and checks what reaches the server: a draft on
 * closing, one final write on submitting, and nothing when the answers never loaded. Failures are
 * made by swapping the link of the shared GraphQL client, and the recorded requests show which
 * writes got through.
 */
import { ApolloLink } from '@apollo/client';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useCallback, useState } from 'react';
import { throwError } from 'rxjs';
import { graphqlClient } from '@/data/client/graphqlClient';
import { httpTransport } from '@/data/client/transport/httpTransport';
import { showAlert } from '@/platform/alert';
import { openMarketplace, WithClient } from '../../../tests/marketplace';
import { SurveyModal } from './SurveyModal';

const GUEST = 'guest@fennock.example';
/**
 * Fails each operation before it is sent, so nothing is recorded as a request.
 */
const noNetwork = new ApolloLink(() => throwError(() => new Error('No network')));

const openSurvey = () => {
  const onHide = jest.fn();
  // Plays the parent that unmounts the survey as soon as it asks to be hidden, so work still under
  // way at that point has to finish without it.
  const Slot = () => {
    const [open, setOpen] = useState(true);
    const hide = useCallback(() => {
      onHide();
      setOpen(false);
    }, []);
    return open && <SurveyModal onModalHide={hide} />;
  };
  render(<Slot />, { wrapper: WithClient });
  return onHide;
};

/**
 * The async `act` lets promises that settle right after the press take effect before the test goes
 * on.
 */
const press = (name: string, role = 'button') =>
  act(async () => fireEvent.press(screen.getByRole(role, { name })));

const arrange = async () => {
  const { marketplace, requests } = await openMarketplace(GUEST);
  const guest = marketplace.people.find(({ email }) => email === GUEST)!;
  // A function, because the requests must be read when the check is made and not when the test is
  // set up.
  const writes = () =>
    requests.filter(({ name }) => name === 'updateFennockSurvey').map(({ variables }) => variables);
  return { guest, marketplace, writes };
};

test('a survey that is closed keeps its answers as a draft, which the next opening shows', async () => {
  const { guest, marketplace } = await arrange();
  guest.fennockSurveys = {
    id: '1',
    createdAt: '2026-01-01T00:00:00Z',
    submittedAt: null,
    disappointmentLevel: 'SOMEWHAT_DISAPPOINTED',
    description: 'A field of your own',
  };
  openSurvey();
  expect(await screen.findByDisplayValue('A field of your own')).toBeTruthy();
  expect(screen.getByRole('radio', { name: 'Somewhat disappointed' })).toBeChecked();

  // Changes one answer of the saved draft. The description is left alone and must survive the
  // write.
  await press('Very disappointed', 'radio');
  // Nobody watches the answers any more by then.
  marketplace.mishaps.set('updateFennockSurvey', 'late answer');
  await press('Close');
  // The write may still be on its way when the sheet is gone, so the check is repeated until it
  // holds.
  await waitFor(() =>
    expect(guest.fennockSurveys).toMatchObject({
      disappointmentLevel: 'VERY_DISAPPOINTED',
      description: 'A field of your own',
      submittedAt: null,
    }),
  );

  // The second opening must show the changed level, not the one the draft began with.
  openSurvey();
  expect(await screen.findByRole('radio', { name: 'Very disappointed' })).toBeChecked();
});

test('a submit that fails leaves the answers in place, and one that succeeds is the last write', async () => {
  const { guest, writes } = await arrange();
  const onHide = openSurvey();
  await screen.findByText('Submit');
  // Set only after the form is shown, so the answers load and just the submit fails.
  graphqlClient.setLink(noNetwork);
  // Catches the report of the failed submit, so it can be checked without being printed.
  const log = jest.spyOn(console, 'log').mockReturnValue(undefined);
  await press('Submit');
  expect(log).toHaveBeenCalledWith('Survey', 'No network');
  log.mockRestore();
  expect(onHide).not.toHaveBeenCalled();

  // The same open form is submitted again, which shows that the failure left it usable.
  graphqlClient.setLink(httpTransport);
  await press('Submit');
  await waitFor(() => expect(onHide).toHaveBeenCalledTimes(1));
  expect(guest.fennockSurveys?.submittedAt).toBeTruthy();
  // A single entry proves two things: the failed attempt never got out, and hiding after a
  // successful submit doesn't add a draft write that would follow it. Unanswered questions are
  // sent as null.
  expect(writes()).toEqual([
    {
      disappointmentLevel: null,
      alternativeProduct: null,
      hasRecommended: null,
      description: null,
      mainBenefit: null,
      targetUsers: null,
      improvementSuggestions: null,
      isSubmitted: true,
    },
  ]);
});

// Without this rule, hiding the survey could save empty answers over the ones that failed to load.
test('answers that could not be loaded are not written over, and the user hears why', async () => {
  const { writes } = await arrange();
  graphqlClient.setLink(noNetwork);
  const onHide = openSurvey();
  // Nothing is pressed here: the survey hides by itself once loading has failed.
  await waitFor(() => expect(onHide).toHaveBeenCalled());
  expect(showAlert).toHaveBeenCalledWith('Error', 'No network');
  expect(writes()).toEqual([]);
});
