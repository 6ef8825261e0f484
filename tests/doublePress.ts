import { fireEvent } from '@testing-library/react-native';
import { rest, comesEarly } from './platform/early-presses';

type Touched = Parameters<typeof fireEvent.press>[0];

export const firstPress = (button: Touched) => {
  rest();
  fireEvent.press(button);
};

/** Doesn't count where something has come, gone or moved since the first one. */
export const secondPress = (button: Touched) => {
  if (!comesEarly()) fireEvent.press(button);
};
