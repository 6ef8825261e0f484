import { execFileSync } from 'node:child_process';

/** Where the bundles are, by the name of the system. */
export const BUNDLES = 'dist/phone-tests/_expo/static/js';

const OPTIONS =
  '--platform android --platform ios --dev --no-bytecode --no-minify --output-dir dist/phone-tests';

/** Builds the app for both kinds of phones, as JavaScript that Node.js can run. */
export default () => {
  execFileSync(process.execPath, [require.resolve('expo/bin/cli'), 'export', ...OPTIONS.split(' ')], {
    stdio: 'pipe',
    env: { ...process.env, EXPO_OVERRIDE_METRO_CONFIG: 'tests/phone/metro.config.js' },
  });
};
