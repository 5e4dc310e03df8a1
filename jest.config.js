const preset = require('jest-expo/jest-preset');

const [babelJest, babelOptions] = preset.transform['\\.[jt]sx?$'];

/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo',
  testEnvironment: '<rootDir>/tests/support/quickExitEnvironment.js',
  transform: {
    // Jest cannot run `import()` as it stands; the bundler keeps it, to split the app's scripts.
    '\\.[jt]sx?$': [
      babelJest,
      { ...babelOptions, plugins: ['@babel/plugin-transform-dynamic-import'] },
    ],
  },
  setupFilesAfterEnv: ['<rootDir>/tests/support/setUpJest.ts'],
  testTimeout: 60_000,
  // A worker that has run them all holds gigabytes, and ends too slowly for Jest's patience.
  workerIdleMemoryLimit: '700MB',
  moduleNameMapper: {
    // The package warns about the test machine, which is no phone.
    '^@/platform/phoneNotifications$': '<rootDir>/platform/phoneNotifications.web.ts',
    '^@/(.*)$': '<rootDir>/$1',
    '^@react-native-async-storage/async-storage$':
      '@react-native-async-storage/async-storage/jest/async-storage-mock',
  },
  testPathIgnorePatterns: ['/node_modules/', '/tests/journeys/', '/dist/', '/build/'],
};
