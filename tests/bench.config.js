const base = require('../jest.config');

/** @type {import('jest').Config} */
module.exports = {
  ...base,
  rootDir: '..',
  testMatch: ['<rootDir>/tests/runBenchmarks.ts', '<rootDir>/tests/measureStart.ts'],
  testPathIgnorePatterns: ['/node_modules/'],
  reporters: [],
};
