/**
 * Bundles the smallest app with Expo's defaults and watches two folders outside its own.
 */
const { resolve } = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

module.exports = {
  ...config,
  watchFolders: [resolve(__dirname, '../../node_modules'), resolve(__dirname, '../../assets')],
};
