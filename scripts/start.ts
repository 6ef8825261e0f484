import { spawn } from 'node:child_process';
import '../server/index';

// The app in a browser, beside the local marketplace server in this process; both end together.
const expo = spawn(
  process.execPath,
  // Not by `npx`: its process would end alone and leave Expo running.
  [require.resolve('expo/bin/cli'), 'start', '--web', ...process.argv.slice(2)],
  { stdio: 'inherit' },
);
expo.on('exit', (code) => process.exit(code ?? undefined));
process.on('exit', () => expo.kill());
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit());
