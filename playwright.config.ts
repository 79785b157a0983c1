import { defineConfig } from '@playwright/test'

export default defineConfig({
  testDir: 'tests',
  testMatch: '**/*.spec.ts',
  outputDir: 'build/journeys',
  fullyParallel: true,
  workers: 4,
  timeout: 60_000,
  /** On a crowded machine a page may be late. The report still names a repeated journey as flaky. */
  expect: { timeout: 15_000 },
  retries: 2,
  reporter: [['list'], ['json', { outputFile: 'build/journeys.json' }]],
  use: {
    viewport: { width: 393, height: 852 },
    launchOptions: { executablePath: process.env.CHROMIUM },
    screenshot: 'only-on-failure',
    trace: 'on-first-retry',
  },
})
