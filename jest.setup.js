globalThis.navigator ??= { product: 'ReactNative', userAgent: '' }; // @apollo/client reads it
const { warn } = console; // @react-navigation/stack 7 still uses it
console.warn = (...given) => /InteractionManager has been deprecated/.test(given[0]) || warn(...given);

jest.mock('expo-video', () => ({
  VideoView: 'VideoView',
  useVideoPlayer: jest.fn(() => ({ play: jest.fn(), pause: jest.fn() })),
}));
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock.js'),
);
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
jest.mock('react-native-compressor', () => ({}));
jest.mock('expo-notifications', () => ({}));
jest.mock('react-native-maps', () => ({ __esModule: true, default: 'MapView', Marker: 'Marker' }));
