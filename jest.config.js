const browserPreset = require('jest-expo/web/jest-preset');
const phonePreset = require('jest-expo/android/jest-preset');

const scripts = '\\.[jt]sx?$';
const [babel, babelOptions] = phonePreset.transform[scripts];

/** @type {import('jest').Config} */
const common = {
  clearMocks: true,
  setupFilesAfterEnv: ['<rootDir>/tools/jest/patience.js'],
};

/** @type {import('jest').Config} */
const browser = {
  ...common,
  preset: 'jest-expo/web',
  testEnvironment: '<rootDir>/tools/jest/browserEnvironment.mjs',
  // These come as modules that only a browser can read.
  transformIgnorePatterns: browserPreset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', '(?!(supercluster|kdbush|'),
  ),
  roots: ['<rootDir>/src', '<rootDir>/stand-in'],
  moduleNameMapper: {
    // Drawings ask for it, and only phones have it.
    '^@react-native/assets-registry/registry$': 'react-native-web/dist/modules/AssetRegistry',
  },
  setupFiles: ['<rootDir>/tools/jest/settings.js', '<rootDir>/tools/jest/browser.js'],
};

/**
 * Files that end in `.test.native.tsx`, with the phone halves of `src/platform`.
 * @type {import('jest').Config}
 */
const phone = {
  ...common,
  preset: 'jest-expo/android',
  testEnvironment: '<rootDir>/tools/jest/phoneEnvironment.mjs',
  roots: ['<rootDir>/src'],
  testMatch: ['**/*.test.native.tsx'],
  transform: {
    [scripts]: [babel, { ...babelOptions, plugins: ['./tools/jest/importAsRequire.js'] }],
  },
  transformIgnorePatterns: [
    '/node_modules/(?!.*(react-native|expo|react-navigation|stringify-entities|character-entities|supercluster|kdbush))',
  ],
  setupFiles: ['<rootDir>/tools/jest/settings.js', '<rootDir>/tools/jest/phone.js'],
};

/** @type {import('jest').Config} */
module.exports = {
  // Real requests to real servers, on a machine that may be busy.
  testTimeout: 20_000,
  workerGracefulExitTimeout: 10_000,
  randomize: true,
  projects: [browser, phone],
};
