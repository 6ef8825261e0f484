import { execSync } from 'node:child_process';
import { defineConfig } from '@playwright/test';

const chromium =
  process.env.CHROMIUM ?? execSync('command -v chromium || command -v google-chrome').toString().trim();

const port = process.env.E2E_PORT ?? '8090';

export default defineConfig({
  testDir: 'e2e',
  testMatch: '**/*.journey.ts',
  // A busy machine takes its time.
  timeout: 60_000,
  expect: { timeout: 10_000 },
  forbidOnly: !!process.env.CI,
  // A journey that needs the second try is reported as flaky.
  retries: process.env.CI ? 1 : 0,
  reporter: [['list'], ['./tests/closingLine.js']],
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 390, height: 844 },
    launchOptions: {
      executablePath: chromium,
      args: [
        '--disable-background-networking',
        '--disable-quic',
        // A page that a journey hands over by itself may talk to the local server too.
        '--disable-features=LocalNetworkAccessChecks',
      ],
    },
    screenshot: 'only-on-failure',
  },
  // Journeys run on the exported web app (npm run build); each starts a marketplace of its own.
  webServer: {
    command: `npx expo serve --port ${port}`,
    url: `http://localhost:${port}`,
    reuseExistingServer: !process.env.CI,
  },
});
