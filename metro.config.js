const { getDefaultConfig } = require('expo/metro-config');
const { readBuildSettings } = require('./config/buildSettings');
const { standInTwin } = require('./config/standInTwin');

// Zod would load its messages in sixty languages with the first form. It imports English by itself.
const ZOD_LOCALES = /[\\/]zod[\\/]v4[\\/]locales[\\/]index\.c?js$/;

const { given, standInsOnPhones } = readBuildSettings();
const config = getDefaultConfig(__dirname);

// The browser build has the settings written into a cached module, so they are part of the key.
config.cacheVersion = JSON.stringify(given);

// A module runs when one of its exports is first used, so a start pays only for what it shows.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.resolver.assetExts.push('wasm');
config.resolver.resolveRequest = (context, name, platform) => {
  const found = context.resolveRequest(context, name, platform);
  if (found.type === 'sourceFile' && ZOD_LOCALES.test(found.filePath)) return { type: 'empty' };

  const takesStandIns = platform === 'web' || standInsOnPhones;
  return takesStandIns && found.type === 'sourceFile'
    ? { ...found, filePath: standInTwin(found.filePath) }
    : found;
};

module.exports = config;
