import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, Modal, Text } from 'react-native';
import { secondPress } from '../../../tests/doublePress';
import { rest, takeEarlyPress } from '../../../tests/platform/early-presses';
import { finishDelays } from './afterDelay';
import { CommonModal, CustomModalBody, ModalBody, ModalHeader } from './CommonModal';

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
    expect(screen.getByText('Woof')).toBeOnTheScreen();
    act(finishDelays);
    act(finishDelays);
    expect(screen.queryByText('Woof')).toBeNull();
    expect(onModalHide).toHaveBeenCalledTimes(times);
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
  act(finishDelays);
  expect(onModalHide).not.toHaveBeenCalled();
});

test('a sheet that takes the place of another one opens when that has gone', () => {
  const sheets = (open: string) => (
    <>
      <CommonModal present={open === 'Second'} onClose={jest.fn()} title="Second" />
      <CommonModal present={open === 'First'} onClose={jest.fn()} title="First" />
    </>
  );
  render(sheets('First'));
  screen.rerender(sheets('Second'));
  expect(screen.queryByText('Second')).toBeNull();
  act(finishDelays);
  expect(screen.getByText('Second')).toBeOnTheScreen();
  expect(screen.queryByText('First')).toBeNull();
});

test('a tap beside the sheet takes the keyboard away first, the back button only asks to close', () => {
  const steps: string[] = [];
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => void steps.push('keyboard'));
  rest();
  render(<CommonModal present onClose={() => steps.push('close')} />);
  // The second one of a double press on what opened the sheet.
  expect(takeEarlyPress()).toBe(true);
  fireEvent(screen.getByTestId('backdrop', { includeHiddenElements: true }), 'responderRelease');
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(steps).toEqual(['keyboard', 'close', 'close']);
  rest();
  screen.rerender(<CommonModal present={false} onClose={() => steps.push('close')} />);
  secondPress(screen.getByRole('button', { name: 'Close' }));
  expect(steps.filter((step) => step === 'close')).toHaveLength(2);
});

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
  expect(screen.queryAllByText(/./).map(({ props }) => props.children)).toEqual(texts);
});
