/*
 * Checks through `TitleActionsHeader` how route parameters steer a header: leaving the screen,
 * pressing an action and choosing the title. Callbacks write to one shared list, so the tests can
 * compare the order of calls as well as their number.
 */
import type { StackHeaderProps } from '@react-navigation/stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Animated } from 'react-native';
import { TitleActionsHeader } from './TitleActionsHeader';

const steps: string[] = [];
/**
 * Returns a callback that records its step when it is called, not when the table of cases is
 * built.
 */
const note = (step: string) => () => void steps.push(step);

beforeEach(() => {
  steps.length = 0;
});

/**
 * Fakes just the props that the header reads. With `current` at 1 and no `next` the bar is fully
 * opaque, as on a settled screen.
 */
const show = (params?: object, title?: string, optionsTitle?: string) => {
  const props = {
    route: { key: 'screen', name: 'Screen', params },
    navigation: { goBack: note('goes back') },
    options: { title: optionsTitle },
    progress: { current: new Animated.Value(1) },
  };
  render(<TitleActionsHeader {...(props as unknown as StackHeaderProps)} title={title} />);
};

// A link can bring a text under any name.
test.each([
  ['leaves the screen', undefined, ['goes back']],
  ['tells the screen first', { onBackHandler: note('tells') }, ['tells', 'goes back']],
  ['only tells it', { onBackHandler: note('tells'), manualBack: true }, ['tells']],
  ['takes texts for nothing', { onBackHandler: 'tells', manualBack: 'true' }, ['goes back']],
])('back %s', (_, params, expected) => {
  show(params);
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(steps).toEqual(expected);
});

test.each([
  ['does what the screen says', note('acts'), ['acts']],
  ['does nothing before the screen has said it', undefined, []],
  ['takes a text for nothing', 'acts', []],
])('a button %s', (_, onDotsPress, expected) => {
  show({ onDotsPress });
  fireEvent.press(screen.getByRole('button', { name: 'More actions' }));
  expect(steps).toEqual(expected);
});

// Titles are tried in order, and an empty or undefined one is passed over: `''`, `'Page'`,
// `'Options'` gives "Page".
test.each([
  ['its own', ['Own', 'Page', 'Options'], 'Own'],
  ["the screen's", ['', 'Page', 'Options'], 'Page'],
  ["the options'", [undefined, '', 'Options'], 'Options'],
] as const)('the title is %s', (_, [title, pageTitle, optionsTitle], expected) => {
  show({ pageTitle }, title, optionsTitle);
  expect(screen.getByText(expected)).toBeTruthy();
});
