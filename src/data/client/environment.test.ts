/*
 * Checks that a stored address replaces the server's but leaves `isProd` to the selected name.
 */
import { FastStore } from './fastStore';

/**
 * The environment is settled while its module loads, so a case needs a fresh copy, loaded after
 * its settings are made.
 */
const start = (): typeof import('./environment') => {
  jest.resetModules();
  return require('./environment');
};

test.each([
  { selected: 'prod', stored: '', baseUrl: 'https://www.fennock.example', isProd: true },
  { selected: 'prod', stored: 'https://test.example', baseUrl: 'https://test.example', isProd: true },
  { selected: 'prerelease', stored: '', baseUrl: 'https://prerelease.fennock.example', isProd: false },
])('$selected with the stored address "$stored" talks to $baseUrl', ({ selected, stored, ...expected }) => {
  process.env.EXPO_PUBLIC_ENVIRONMENT = selected;
  FastStore.setString('url', stored);
  expect(start()).toMatchObject(expected);
});
