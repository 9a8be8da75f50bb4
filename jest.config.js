const expo = require('jest-expo/jest-preset');

const sources = { '^@/(.*)$': '<rootDir>/src/$1' };
const testRunner = '<rootDir>/jest.runner.js';

module.exports = {
  testTimeout: 30000,
  projects: [
    {
      displayName: 'logic',
      testRunner,
      transform: expo.transform,
      // Plain Node is closest to a browser: the browser versions come first, those of the libraries too.
      moduleFileExtensions: ['web.ts', 'web.tsx', 'web.js', 'ts', 'tsx', 'js', 'json'],
      moduleNameMapper: { ...sources, '^react-native$': 'react-native-web' },
      testEnvironment: 'node',
      globals: { __DEV__: false },
      testMatch: ['<rootDir>/src/**/*.test.ts'],
      transformIgnorePatterns: ['/node_modules/(?!(expo|@expo|@react-navigation|react-native)[-/])'],
    },
    {
      displayName: 'ui',
      testRunner,
      preset: 'jest-expo',
      moduleNameMapper: sources,
      testMatch: ['<rootDir>/src/**/*.test.tsx'],
      resolver: '<rootDir>/jest.resolver.js',
      setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/jest.setup.js'],
      setupFilesAfterEnv: ['<rootDir>/jest.patience.js'],
      transformIgnorePatterns: [
        '/node_modules/(?!(react-native|@react-native|expo|@expo|@react-navigation|@shopify|immer|react-redux|redux-persist))',
        '/node_modules/react-native-reanimated/plugin/',
        '/node_modules/@react-native/babel-preset/',
      ],
    },
  ],
};
