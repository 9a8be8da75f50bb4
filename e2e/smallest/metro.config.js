const { getDefaultConfig } = require('expo/metro-config');
const { resolve } = require('node:path');

const root = resolve(__dirname, '../..');
const config = getDefaultConfig(__dirname);
if (process.env.START8_INLINE)
  config.transformer.getTransformOptions = async () => ({
    transform: { experimentalImportSupport: true, inlineRequires: true },
  });
module.exports = { ...config, watchFolders: [resolve(root, 'node_modules')] };
