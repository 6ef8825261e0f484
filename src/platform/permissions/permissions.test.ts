/*
 * Checks when the camera question is put: not on iOS, not after an earlier yes, and otherwise
 * once, with its answer deciding.
 */
import { getCameraPermissionsAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { permissions } from './index';

/**
 * Jest lets a mock factory use an outside variable only if its name begins with "mock".
 */
let mockOs = 'ios';
jest.mock('../os', () => ({
  // A getter, so the code reads the current row's system at each call; a plain property would keep
  // its first value.
  get os() {
    return mockOs;
  },
}));
jest.mock('expo-notifications', () => ({}));
jest.mock('expo-image-picker', () => ({
  getCameraPermissionsAsync: jest.fn(),
  requestCameraPermissionsAsync: jest.fn(),
}));

test.each([
  { os: 'ios', before: false, answer: false, allowed: true, questions: 0 },
  { os: 'android', before: true, answer: false, allowed: true, questions: 0 },
  { os: 'android', before: false, answer: true, allowed: true, questions: 1 },
  { os: 'android', before: false, answer: false, allowed: false, questions: 1 },
])('the camera on $os, allowed before: $before, answered: $answer', async (phone) => {
  mockOs = phone.os;
  jest.mocked(getCameraPermissionsAsync).mockResolvedValue({ granted: phone.before } as never);
  const ask = jest
    .mocked(requestCameraPermissionsAsync)
    .mockResolvedValue({ granted: phone.answer } as never);
  expect(await permissions.camera()).toBe(phone.allowed);
  expect(ask).toHaveBeenCalledTimes(phone.questions);
});
