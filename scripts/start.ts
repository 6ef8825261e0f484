import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { createInterface } from 'node:readline';

/** That port, or the next one that nobody uses. */
const freePort = async (port: number): Promise<number> => {
  const isFree = await new Promise<boolean>((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, () => probe.close(() => resolve(true)));
  });
  return isFree ? port : freePort(port + 1);
};

const isUp = (address: string) =>
  fetch(address).then(
    ({ ok }) => ok,
    () => false,
  );

/** Where there is none, as on a server, the address that was printed has to do. */
const openBrowser = (address: string) => {
  const [command, ...options] = { darwin: ['open'], win32: ['cmd', '/c', 'start'] }[
    process.platform as string
  ] ?? ['xdg-open'];
  spawn(command!, [...options, address], { stdio: 'ignore' }).on('error', () => undefined);
};

/** The app in a browser, beside the local marketplace server in this process; both end together. */
const start = async () => {
  const { MARKETPLACE_PORT = '4000', EXPO_PUBLIC_DEV_BASE_URL } = process.env;
  const serverPort = await freePort(Number(MARKETPLACE_PORT));
  process.env.MARKETPLACE_PORT = String(serverPort);
  if (serverPort !== 4000 && !EXPO_PUBLIC_DEV_BASE_URL)
    process.env.EXPO_PUBLIC_DEV_BASE_URL = `http://localhost:${serverPort}`;
  await import('../server/index');

  const port = await freePort(8081);
  const address = `http://localhost:${port}`;
  const expo = spawn(
    process.execPath,
    // Not by `npx`: its process would end alone and leave Expo running.
    [require.resolve('expo/bin/cli'), 'start', '--port', String(port), ...process.argv.slice(2)],
    // Without a terminal Expo offers no keys and codes, most of which need a phone's tools.
    { stdio: ['ignore', 'pipe', 'inherit'], env: { ...process.env, EXPO_NO_DEPENDENCY_VALIDATION: '1' } },
  );
  createInterface({ input: expo.stdout }).on('line', (line) => {
    // It takes the folder src/app for that of a router which isn't installed.
    if (!line.includes('Expo Router')) console.log(line);
  });
  expo.on('exit', (code) => process.exit(code ?? undefined));
  process.on('exit', () => expo.kill());
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit());

  while (!(await isUp(`${address}/status`))) await new Promise((resolve) => setTimeout(resolve, 300));
  console.log(`\nFennock: ${address}\n`);
  openBrowser(address);
};

void start();
