const { getDefaultConfig } = require('expo/metro-config');
const { resolve } = require('node:path');

const root = resolve(__dirname, '../..');
const config = getDefaultConfig(__dirname);
module.exports = { ...config, watchFolders: [resolve(root, 'node_modules')] };
