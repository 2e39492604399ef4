const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const appConfig = require('../../metro.config');

const config = getDefaultConfig(__dirname);

config.watchFolders = [path.join(__dirname, '../../node_modules')];
// Whatever the bundler does for the app's speed, it does for the floor's too.
config.transformer.getTransformOptions = appConfig.transformer.getTransformOptions;

module.exports = config;
