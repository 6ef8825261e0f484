/*
 * Runs the journeys once for each phone system, where the project's name picks the system and ios
 * skips titles containing Android.
 */
import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: '.',
  testMatch: '*.journey.ts',
  outputDir: '../../test-results/phone',
  globalSetup: './build.ts',
  // Journeys mostly wait.
  fullyParallel: true,
  workers: '75%',
  timeout: 60_000,
  forbidOnly: !!process.env.CI,
  retries: process.env.CI ? 1 : 0,
  reporter: [['list'], ['../closingLine.js']],
  projects: [{ name: 'android' }, { name: 'ios', grepInvert: /Android/ }],
});
