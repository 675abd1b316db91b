import { defineConfig } from '@playwright/test'

const port = process.env.PORT ?? '3217'

export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.test.ts',
  // The journeys share one sandbox and reset it between them.
  workers: 1,
  timeout: 60_000,
  retries: process.env.CI ? 1 : 0,
  use: {
    baseURL: `http://127.0.0.1:${port}`,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    launchOptions: { executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' },
  },
  webServer: {
    command: 'node sandbox/server.ts',
    url: `http://127.0.0.1:${port}/sandbox`,
    env: { PORT: port },
    reuseExistingServer: false,
  },
})
