const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const app = join(__dirname, '../..');
const config = getDefaultConfig(__dirname);

// It has no packages of its own: it stands on the app's.
config.watchFolders = [app];
config.resolver.nodeModulesPaths = [join(app, 'node_modules')];

module.exports = config;
