// Words such as "today" and the sample data's days would depend on where the machine stands.
process.env.TZ = 'UTC';

/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo',
  testEnvironment: '<rootDir>/tests/environment.js',
  testMatch: ['<rootDir>/{src,server,tests}/**/*.test.ts?(x)'],
  moduleNameMapper: {
    // A device service is its fake in tests/platform, else its browser version, else its only version.
    '^@/platform/([^/]+)$': [
      '<rootDir>/tests/platform/$1',
      '<rootDir>/src/platform/$1/index.web',
      '<rootDir>/src/platform/$1',
    ],
    '^@/(.*)$': '<rootDir>/src/$1',
  },
  // The fakes count the calls of one test.
  clearMocks: true,
  // Tests of the whole app take their time on a busy machine.
  testTimeout: 120_000,
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFiles: ['<rootDir>/tests/setup.ts', 'react-native-gesture-handler/jestSetup.js'],
  reporters: ['default', '<rootDir>/tests/closingLine.js'],
};
