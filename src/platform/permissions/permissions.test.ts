import { PermissionsAndroid } from 'react-native';
import { permissions } from './index';

let mockOs = 'ios';
jest.mock('../os', () => ({
  get os() {
    return mockOs;
  },
}));

test.each([
  { os: 'ios', answer: 'denied', allowed: true, questions: 0 },
  { os: 'android', answer: 'granted', allowed: true, questions: 1 },
  { os: 'android', answer: 'never_ask_again', allowed: false, questions: 1 },
] as const)('the camera on $os, answered "$answer"', async ({ os, answer, allowed, questions }) => {
  mockOs = os;
  const ask = jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue(answer);
  expect(await permissions.camera()).toBe(allowed);
  expect(ask).toHaveBeenCalledTimes(questions);
});
