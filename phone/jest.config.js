// The whole app on a stand-in Android phone and a stand-in iPhone.
const { join } = require('node:path')

// Packages that come as they were written, besides those that the preset knows of.
const MODERN = [
  '@eabdullazyanov',
  'clevertap-react-native',
  '@reduxjs',
  'immer',
  'react-redux',
  'redux',
  'reselect',
]
const SCRIPTS = '\\.[jt]sx?$'

function phone(platform) {
  // What is for the whole run and not for one phone is left out.
  const { passWithNoTests: _, watchPlugins: __, ...preset } = require(`jest-expo/${platform}/jest-preset`)
  const [babel, options] = preset.transform[SCRIPTS]
  return {
    ...preset,
    rootDir: join(__dirname, '..'),
    roots: ['<rootDir>/phone'],
    testMatch: ['**/*.test.ts', `**/*.test.${platform}.ts`],
    setupFiles: [join(__dirname, 'machine.ts'), ...preset.setupFiles, join(__dirname, 'native/index.ts')],
    transform: {
      ...preset.transform,
      [SCRIPTS]: [
        babel,
        { ...options, plugins: [[require.resolve('../scripts/jest/dynamicImport'), { isOnPhone: true }]] },
      ],
    },
    transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
      pattern.replace('(?!(', `(?!(${MODERN.join('|')}|`),
    ),
    moduleNameMapper: {
      ...preset.moduleNameMapper,
      '/wrapping$': '<rootDir>/scripts/jest/wrapping.js',
      '^@/(.*)$': '<rootDir>/src/$1',
      // The package's build for other tools leaves its native half out.
      '^react-native-safe-area-context$': '<rootDir>/node_modules/react-native-safe-area-context/src',
    },
  }
}

module.exports = ['android', 'ios'].map(phone)
