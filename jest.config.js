// Where the app is used.
process.env.TZ = 'Asia/Ho_Chi_Minh'

const preset = require('jest-expo/web/jest-preset')

const scripts = '\\.[jt]sx?$'
const [babel, options] = preset.transform[scripts]

// What the sandbox writes documents with comes as modules, which the tests can't load as they are.
const MODULES = ['fontkit', 'linebreak', 'unicode-', 'dfa', 'brotli']

const browser = {
  preset: 'jest-expo/web',
  setupFiles: [...preset.setupFiles, '<rootDir>/scripts/jest/browser.js'],
  roots: ['<rootDir>/src', '<rootDir>/sandbox', '<rootDir>/scripts'],
  testMatch: ['**/*.test.ts?(x)'],
  transform: {
    ...preset.transform,
    [scripts]: [babel, { ...options, plugins: [require.resolve('./scripts/jest/dynamicImport')] }],
  },
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', `(?!(${MODULES.join('|')}|`),
  ),
  moduleNameMapper: {
    ...preset.moduleNameMapper,
    // All texts are there from the start, as on a phone.
    '/loadTexts$': '<rootDir>/src/i18n/loadTexts.native.ts',
    // Texts are found as they are written.
    '/wrapping$': '<rootDir>/scripts/jest/wrapping.js',
    '^@/(.*)$': '<rootDir>/src/$1',
    // Only the sandbox takes it, which runs in no browser.
    '^ws$': '<rootDir>/node_modules/ws/index.js',
    '^@react-native/assets-registry/registry$': 'react-native-web/dist/modules/AssetRegistry',
  },
}

module.exports = {
  projects: [browser, ...require('./phone/jest.config')],
  // On a busy machine the first screen of a test takes seconds to load.
  testTimeout: 30_000,
}
