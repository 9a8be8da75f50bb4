/** Jest runs CommonJS: there a module that is loaded on demand is required. */
const importAsRequire = ({ template }) => {
  const load = template.expression('Promise.resolve().then(() => require(MODULE))');
  return {
    visitor: {
      CallExpression(path) {
        if (path.get('callee').isImport()) path.replaceWith(load({ MODULE: path.node.arguments[0] }));
      },
    },
  };
};

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  // The browser needs no data about worklets that only phones read: it makes up a fifth of the first load.
  const worklets = isWeb && { omitNativeOnlyData: true, substituteWebPlatformChecks: true };
  return {
    presets: [['expo/internal/babel-preset', { worklets: false, reanimated: false }]],
    plugins: [
      ...(process.env.NODE_ENV === 'test' ? [importAsRequire] : []),
      // It writes into options that it is given, which would spoil the key of Jest's cache.
      worklets ? ['react-native-worklets/plugin', worklets] : 'react-native-worklets/plugin',
    ],
  };
};
