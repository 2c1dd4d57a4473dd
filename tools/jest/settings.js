// The app as a build for the stand-in servers.
jest.mock('expo-constants', () => {
  const { standInSettings } = require('../../stand-in/settings.ts');
  const settings = standInSettings(globalThis.standIn.address);
  return { __esModule: true, default: { expoConfig: { version: '1.0.0', extra: { settings } } } };
});
