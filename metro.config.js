const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Settings are written into the code when it is transformed: a build with others must not take it from the cache.
const settings = Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  .map(([name, value]) => `${name}=${value}`);
config.cacheVersion = [config.cacheVersion, ...settings.toSorted()].join('|');

module.exports = config;
