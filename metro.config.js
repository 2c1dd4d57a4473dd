const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The settings are compiled in: a build with other ones must not reuse compiled files.
config.cacheVersion = JSON.stringify(getConfig(__dirname).exp.extra);

// Arabic letters as they are: escaped ones take three times the room.
config.transformer.minifierConfig.output.ascii_only = false;

// A module runs when something of it is first used: the app starts sooner.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
