import { spawn } from 'node:child_process';

// The local marketplace server and the app in a browser, side by side; both end together.
const run = (command: string, args: string[]) =>
  spawn(command, args, { stdio: 'inherit', shell: process.platform === 'win32' });

const processes = [
  run('npx', ['tsx', 'server/index.ts']),
  run('npx', ['expo', 'start', '--web', ...process.argv.slice(2)]),
];

const end = () => processes.forEach((process) => process.kill());
processes.forEach((process) => process.on('exit', end));
process.on('SIGINT', end);
process.on('SIGTERM', end);
