/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo/web',
  roots: ['<rootDir>/src', '<rootDir>/stand-in'],
  globalSetup: '<rootDir>/tools/jest/startServers.ts',
  globalTeardown: '<rootDir>/tools/jest/stopServers.ts',
  setupFiles: ['<rootDir>/tools/jest/browser.js'],
};
