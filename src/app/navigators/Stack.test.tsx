/*
 * Pins down how `Stack` answers navigation actions: when `navigate` returns to an open screen and
 * when it adds one, and where a screen's parameters come from. The tests mount a stack of screens
 * that draw nothing, send actions through the container's ref, and compare the routes left in the
 * root state. A key that is unchanged proves that a route was kept and not built again.
 */
import {
  CommonActions,
  NavigationContainer,
  type NavigationAction,
  StackActions,
} from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { navigationRef } from '@/flows/navigation/navigationRef';
import { type RouteTable, Stack } from './Stack';

type Params = {
  List: undefined;
  Spot: { id?: string; from?: string; opened?: boolean };
  Photos: { spot?: string };
};

const screen = () => () => null;
/**
 * Only `Spot` inherits, so its parameters can come from three places: `from` out of this table,
 * `opened` from the stack, and the rest from the action.
 */
const ROUTES: RouteTable<Params> = {
  List: { screen },
  Spot: { screen, initialParams: { from: 'stack' }, inherits: true },
  Photos: { screen },
};

const openStack = () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack routes={ROUTES} params={{ opened: true }} />
    </NavigationContainer>,
  );
};

/**
 * Each action has its own `act`, so the state has settled before the next one is sent.
 */
const run = (...actions: NavigationAction[]) =>
  actions.forEach((action) => act(() => navigationRef.dispatch(action)));

const stack = () => navigationRef.getRootState()!;

const shown = () => stack().routes.map(({ name, params }) => [name, params]);

/**
 * The argument wins over the defaults: `{ id: '2' }` is added beside `from: 'stack'`, while `{
 * from: 'link' }` replaces it.
 */
const spot = (params?: object) => ['Spot', { from: 'stack', opened: true, ...params }];

test('"navigate" returns to an open screen, "push" adds one, "replace" swaps', () => {
  openStack();
  run(CommonActions.navigate('Spot', { id: '1' }), CommonActions.navigate('Photos', { spot: '1' }));
  const { key } = stack().routes[1]!;

  // A bare `id` doesn't set two screens apart: the open `Spot` is used again with the new value,
  // and `Photos` above it is dropped.
  run(CommonActions.navigate('Spot', { id: '2' }));
  expect(shown()).toEqual([['List', undefined], spot({ id: '2' })]);
  expect(stack().routes[1]).toHaveProperty('key', key);

  run(StackActions.push('Spot', { id: '3' }));
  expect(shown()).toEqual([['List', undefined], spot({ id: '2' }), spot({ id: '3' })]);

  run(StackActions.replace('Photos'));
  expect(shown()).toEqual([['List', undefined], spot({ id: '2' }), ['Photos', undefined]]);
});

test.each([
  ['the same visit', { reservation: { id: '1' } }, { reservation: { id: '1', dogs: 2 }, from: 'link' }],
  [
    'the same visit without its spot',
    { reservation: { id: '1' }, spot: { id: '1' } },
    { reservation: { id: '1' } },
  ],
  ['a calendar that shows another spot by now', { currentSpot: { id: '1' } }, {}],
])('"navigate" returns to a screen that is open for %s', (_, before, after) => {
  openStack();
  run(CommonActions.navigate('Spot', before), CommonActions.setParams({ pageTitle: 'A visit' }));
  const { key } = stack().routes[1]!;
  run(CommonActions.navigate('Photos'), CommonActions.navigate('Spot', after));
  // The new parameters replace the old ones and aren't merged with them, so `pageTitle` is gone,
  // and in the last case `currentSpot` too. Only the defaults are put back.
  expect(shown()).toEqual([['List', undefined], spot(after)]);
  expect(stack().routes[1]).toHaveProperty('key', key);
});

test.each([
  ['another visit', { reservation: { id: '1' } }, { reservation: { id: '2' } }],
  ['another spot', { details: { spot: { id: '1' } } }, { details: { spot: { id: '2' } } }],
  ['another calendar', { firstSpot: { id: '1' } }, { firstSpot: { id: '2' } }],
  ['a chat with somebody else', { chat_member_id: '1' }, { chat_member_id: '2' }],
  ['no visit', { spotId: '1', reservationId: '1' }, {}],
  [
    'another visit in its own stack',
    { screen: 'Visit', params: { reservation: { id: '1' } } },
    { screen: 'Visit', params: { reservation: { id: '2' } } },
  ],
])('"navigate" adds a screen for %s, and finds the first one again', (_, before, after) => {
  openStack();
  run(CommonActions.navigate('Spot', before), CommonActions.navigate('Photos'));
  const opened = stack().routes;
  run(CommonActions.navigate('Spot', after));
  expect(shown()).toEqual([['List', undefined], spot(before), ['Photos', undefined], spot(after)]);
  run(CommonActions.navigate('Spot', before));
  // Of the four routes the first two are left, with their old keys: returning drops `Photos` and
  // the second `Spot`.
  expect(stack().routes.map(({ key }) => key)).toEqual(opened.slice(0, 2).map(({ key }) => key));
});

test('"navigate" returns to a screen that a link has opened with its stack', () => {
  openStack();
  const inner = { name: 'Visit', params: { reservation: { id: '1' } } };
  run(CommonActions.reset({ routes: [{ name: 'List' }, { name: 'Photos', state: { routes: [inner] } }] }));
  const { key } = stack().routes[1]!;
  // The open `Photos` holds its visit in a nested state, while this action names it in parameters.
  // Both must count as the same visit, or a second `Photos` would be added.
  run(CommonActions.navigate('Photos', { screen: inner.name, params: inner.params }));
  expect(stack().routes.map((route) => route.key)).toEqual([stack().routes[0]!.key, key]);
});

test('a reset keeps the stack and puts the initial parameters beneath those of new screens', () => {
  openStack();
  const { key, ...state } = stack();

  run(CommonActions.reset({ routes: [{ name: 'List' }, { name: 'Spot', params: { id: '1' } }] }));
  expect(shown()).toEqual([['List', undefined], spot({ id: '1' })]);
  // The reset brought neither key nor index: the stack keeps its own key and focuses the last
  // route, which is index 1 of two.
  expect(stack()).toMatchObject({ key, index: 1 });

  // A settled state, as a screen gets it from its navigation, with one more route.
  run(CommonActions.reset({ ...state, key, routes: [{ key: 'new', name: 'Spot' }] }));
  // The route came without parameters and still starts with those of the table and of the stack.
  expect(shown()).toEqual([spot()]);
});

test('parameters that name a screen of the stack are for that screen alone', () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack routes={ROUTES} params={{ screen: 'Photos', params: { spot: '1' } }} />
    </NavigationContainer>,
  );
  // `Spot` inherits, yet neither `screen` nor the `params` meant for `Photos` may reach it. Just
  // `from` is left, out of the table.
  run(CommonActions.navigate('Spot'));
  expect(shown()).toEqual([
    ['List', undefined],
    ['Spot', { from: 'stack' }],
  ]);
});
