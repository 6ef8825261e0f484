/*
 * Drives the sheet through rendered trees, mostly by rerendering with another `present` as an
 * owner would. The tests cover when a sheet tells its owner that it has hidden, which of several
 * sheets shows, how one waits for its page or makes way for something else, and which slots it
 * draws. The waits around closing are timers, which the tests end with `finishDelays` inside `act`
 * instead of letting real time pass.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Keyboard, Modal, Text } from 'react-native';
import { closeLayers } from '@/platform/layers';
import { secondPress } from '../../../tests/doublePress';
import { rest, comesEarly } from '../../../tests/platform/early-presses';
import { finishDelays } from './afterDelay';
import { CommonModal, CustomModalBody, ModalBody, ModalHeader } from './CommonModal';

/**
 * Shared by the tests that count hides, which rely on its calls being cleared between them.
 */
const onModalHide = jest.fn();
const sheet = (present: boolean) => (
  <CommonModal present={present} onClose={jest.fn()} onModalHide={onModalHide}>
    <ModalBody>
      <Text>Woof</Text>
    </ModalBody>
  </CommonModal>
);

test('the owner hears once of each hide, also of one that cuts the opening short', () => {
  render(sheet(true));
  for (const times of [1, 2]) {
    screen.rerender(sheet(false));
    // Still drawn here: the content stays while the sheet is on its way out, and goes only when
    // the delays have ended.
    expect(screen.getByText('Woof')).toBeOnTheScreen();
    act(finishDelays);
    // `finishDelays` goes through a copy of the waits, so one that begins during the first call is
    // ended only by a second call.
    act(finishDelays);
    expect(screen.queryByText('Woof')).toBeNull();
    expect(onModalHide).toHaveBeenCalledTimes(times);
    // The next round closes the sheet straight after this, with no delay ended in between, and has
    // to bring the count from 1 to 2.
    screen.rerender(sheet(true));
  }
});

test.each([
  ['comes back while it closes', () => screen.rerender(sheet(true))],
  ['is taken away while it closes', () => screen.unmount()],
])('a sheet that %s has not hidden', (_, interrupt) => {
  render(sheet(true));
  screen.rerender(sheet(false));
  interrupt();
  // The delays are ended all the same: a wait left over from the closing would report a hide here.
  act(finishDelays);
  expect(onModalHide).not.toHaveBeenCalled();
});

test('a sheet that opens again in the very moment in which its closing ends stays', () => {
  render(sheet(true));
  screen.rerender(sheet(false));
  // One `act` around both, so that React hasn't yet dealt with the end of the closing when
  // `present` turns true again.
  act(() => {
    finishDelays();
    screen.rerender(sheet(true));
  });
  expect(screen.getByText('Woof')).toBeOnTheScreen();
});

test('one sheet shows at a time, in the order in which they opened, and over it only what is drawn inside', () => {
  // The sheets stand in the tree in reverse, so a queue that went by the place in the tree instead
  // of the order of opening would fail. Inner is drawn within First's body and therefore doesn't
  // queue behind it.
  const sheets = (...open: string[]) => (
    <>
      <CommonModal present={open.includes('Third')} onClose={jest.fn()} title="Third" />
      <CommonModal present={open.includes('Second')} onClose={jest.fn()} title="Second" />
      <CommonModal present={open.includes('First')} onClose={jest.fn()} title="First">
        <ModalBody>
          <CommonModal present={open.includes('Inner')} onClose={jest.fn()} title="Inner" />
        </ModalBody>
      </CommonModal>
    </>
  );
  // Titles in tree order, read from the headings that the default header draws.
  const shown = () => screen.queryAllByRole('heading').map(({ props }) => props.children);
  render(sheets('First'));
  screen.rerender(sheets('First', 'Second'));
  screen.rerender(sheets('First', 'Second', 'Third', 'Inner'));
  expect(shown()).toEqual(['First', 'Inner']);
  // The third one takes the place of the second one, which nobody has seen.
  screen.rerender(sheets('Third'));
  // First and Inner are no longer present but still closing, so Third has to wait until the delays
  // have ended.
  expect(shown()).toEqual(['First', 'Inner']);
  act(finishDelays);
  expect(shown()).toEqual(['Third']);
});

/** A page as its sheets know it. */
const openPage = (isInFront: boolean) => {
  // Stands in for the navigation object with just the two members given below, hence the cast to
  // `never`. The event name is ignored: each listener hears of each change.
  const listeners = new Set<() => void>();
  const addListener = (_: string, listener: () => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  };
  const setInFront = (isNowInFront: boolean) => {
    // Set before the listeners are told, because one that asks `isFocused` in answer must get the
    // new state.
    isInFront = isNowInFront;
    listeners.forEach((tell) => tell());
  };
  return { navigation: { isFocused: () => isInFront, addListener } as never, setInFront };
};

test('a sheet that opens on a page beneath another one waits for its page, and keeps no other waiting', () => {
  const page = openPage(false);
  const sheets = (isOpen: boolean) => (
    <>
      <NavigationContext value={page.navigation}>
        <CommonModal present onClose={jest.fn()} title="Beneath" />
      </NavigationContext>
      <CommonModal present={isOpen} onClose={jest.fn()} title="In front" />
    </>
  );
  // Both are present from the first render, yet the one whose page isn't in front must not take
  // the turn.
  render(sheets(true));
  expect(screen.queryByText('Beneath')).toBeNull();
  expect(screen.getByText('In front')).toBeOnTheScreen();
  screen.rerender(sheets(false));
  act(finishDelays);
  // No rerender goes with this: the sheet has to learn from its listener that the page is in
  // front.
  act(() => page.setInFront(true));
  expect(screen.getByText('Beneath')).toBeOnTheScreen();
});

/** Waits until the open sheets have gone, and until others may open again. */
const showPage = async (show: () => void) => {
  // The result of `closeLayers` is dropped, so `act` doesn't wait for it. With a busy sheet `show`
  // isn't called during this helper at all, and waiting for it would hang the test.
  await act(async () => void closeLayers(show));
  await act(async () => finishDelays());
  // Each of two pages that waited ends its turn in a task of its own.
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  await act(() => new Promise((resolve) => setTimeout(resolve)));
};

test('what has to show comes before a sheet that nobody has seen yet, which then waits for its page', async () => {
  const page = openPage(true);
  // Holds `present` in state, so that being asked to close really closes Open. Unseen ignores the
  // request and stays present throughout.
  const Sheets = () => {
    const [present, setPresent] = useState(true);
    return (
      <NavigationContext value={page.navigation}>
        <CommonModal present={present} onClose={() => setPresent(false)} title="Open" />
        <CommonModal present onClose={jest.fn()} title="Unseen" />
      </NavigationContext>
    );
  };
  render(<Sheets />);
  // Does what opening another page would do: the page of both sheets is no longer in front.
  const show = jest.fn(() => page.setInFront(false));
  await showPage(show);
  expect(show).toHaveBeenCalled();
  // Open has made room, but Unseen's page went to the back before its turn came.
  expect(screen.queryByText('Unseen')).toBeNull();
  act(() => page.setInFront(true));
  expect(screen.getByText('Unseen')).toBeOnTheScreen();
});

test('what has to show closes the sheet before, and waits for one that is at work', async () => {
  const show = jest.fn();
  const Sheet = ({ busy }: { busy: boolean }) => {
    const [present, setPresent] = useState(true);
    return <CommonModal present={present} busy={busy} onClose={() => setPresent(false)} title="Save" />;
  };
  render(<Sheet busy />);
  // While the sheet is busy, `CommonModal` swallows the request to close, so `show` stays pending.
  await showPage(show);
  expect(screen.getByText('Save')).toBeOnTheScreen();
  expect(show).not.toHaveBeenCalled();
  screen.rerender(<Sheet busy={false} />);
  await showPage(show);
  expect(screen.queryByText('Save')).toBeNull();
  // The request made while the sheet was busy wasn't dropped: it comes through as well as the
  // later one, which makes 2.
  expect(show).toHaveBeenCalledTimes(2);
});

test('a tap beside the sheet takes the keyboard away first, the back button only asks to close', () => {
  const steps: string[] = [];
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => void steps.push('keyboard'));
  rest();
  render(<CommonModal present onClose={() => steps.push('close')} />);
  // The second one of a double press on what opened the sheet.
  expect(comesEarly()).toBe(true);
  // The backdrop is hidden from screen readers, so the query has to include hidden elements. A
  // release without any move before it counts as a tap.
  fireEvent(screen.getByTestId('backdrop', { includeHiddenElements: true }), 'responderRelease');
  // React Native's `Modal` reports the back button of Android this way. It adds a second 'close'
  // but no 'keyboard'.
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(steps).toEqual(['keyboard', 'close', 'close']);
  rest();
  screen.rerender(<CommonModal present={false} onClose={() => steps.push('close')} />);
  // The owner has already ended `present`, so a press on the cross while the sheet leaves must not
  // ask again: the count stays at 2.
  secondPress(screen.getByRole('button', { name: 'Close' }));
  expect(steps.filter((step) => step === 'close')).toHaveLength(2);
});

// The texts are everything the sheet may draw, in order. An empty `ModalHeader` still counts as a
// header given, so it suppresses the default one, and a `CustomModalBody` wins over a `ModalBody`
// beside it.
test.each([
  {
    has: 'the default header',
    content: (
      <ModalBody>
        <Text>Body</Text>
      </ModalBody>
    ),
    texts: ['Title', 'Body'],
  },
  { has: 'no header', content: <ModalHeader />, texts: [] },
  {
    has: 'a header of its own',
    content: (
      <ModalHeader>
        <Text>Own title</Text>
      </ModalHeader>
    ),
    texts: ['Own title'],
  },
  {
    has: 'a body of its own',
    content: (
      <>
        <CustomModalBody>
          <Text>Own body</Text>
        </CustomModalBody>
        <ModalBody>
          <Text>Body</Text>
        </ModalBody>
      </>
    ),
    texts: ['Title', 'Own body'],
  },
  { has: 'nothing outside the slots', content: <Text>Lost</Text>, texts: ['Title'] },
])('a sheet with $has', ({ content, texts }) => {
  render(
    <CommonModal present onClose={jest.fn()} title="Title">
      {content}
    </CommonModal>,
  );
  // The pattern matches any text with at least one character, so content that shouldn't be drawn
  // makes the list too long.
  expect(screen.queryAllByText(/./).map(({ props }) => props.children)).toEqual(texts);
});
