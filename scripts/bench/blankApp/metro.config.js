const { realpathSync } = require('node:fs');

const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// They are those of Velmora, by a link.
config.watchFolders = [realpathSync('node_modules')];

module.exports = config;
