/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo/web',
  // Real requests to real servers, on a machine that may be busy.
  testTimeout: 20_000,
  roots: ['<rootDir>/src', '<rootDir>/stand-in'],
  globalSetup: '<rootDir>/tools/jest/startServers.ts',
  globalTeardown: '<rootDir>/tools/jest/stopServers.ts',
  moduleNameMapper: {
    // Drawings ask for it, and only phones have it.
    '^@react-native/assets-registry/registry$': 'react-native-web/dist/modules/AssetRegistry',
  },
  setupFiles: ['<rootDir>/tools/jest/browser.js'],
};
