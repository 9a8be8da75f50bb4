// What the app and its libraries ask of Expo's modules.
import { engine, SETTINGS } from './engine.ts';
import { ExpoFetchModule } from './expoFetch.ts';
import { FileSystem, photos } from './expoFiles.ts';
import { EventEmitter, NativeModule, SharedObject, SharedRef } from './expoObjects.ts';
import { ExpoSQLite } from './expoStorage.ts';
import { fill } from './fill.ts';
import { STATUS_BAR } from './screen.ts';

const readPosition = async () => ({
  coords: { latitude: 16.05, longitude: 108.2, accuracy: 10, altitude: 0, heading: 0, speed: 0 },
  timestamp: Date.now(),
});
/** A picture that stays as it is, whatever is done to it. */
const edit = (uri: string) => {
  const saved = { uri, width: 1200, height: 900 };
  const picture = { ...saved, saveAsync: async () => saved, release: () => {} };
  const context: Record<string, () => unknown> = { renderAsync: async () => picture, release: () => {} };
  for (const name of ['resize', 'rotate', 'flip', 'crop', 'extent', 'reset']) context[name] = () => context;
  return context;
};
const makeRandom = (limit: number) => Math.floor(Math.random() * limit);
const makeId = () => 'xxxxxxxx-xxxx-4xxx-8xxx-xxxxxxxxxxxx'.replace(/x/g, () => makeRandom(16).toString(16));
const named = (...names: string[]) => Object.fromEntries(names.map((name) => [name, name]));

const modules: Record<string, object> = {
  ExpoFetchModule,
  ExpoSQLite,
  FileSystem,
  ExponentConstants: {
    manifest: JSON.stringify({ name: 'Tavuro', slug: 'tavuro', extra: { hasAndroidMap: true } }),
    executionEnvironment: 'bare',
    statusBarHeight: STATUS_BAR,
  },
  ExpoUpdates: {
    isEnabled: false,
    isEmbeddedLaunch: true,
    manifestString: '{}',
    updateId: '',
    commitTime: '',
    runtimeVersion: '',
    channel: '',
    launchDuration: 1,
  },
  ExpoApplication: {
    nativeApplicationVersion: '1.0.0',
    nativeBuildVersion: '1',
    applicationId: 'com.tavuro',
  },
  ExpoLocalization: {
    getLocales: () => [
      {
        languageTag: SETTINGS.language === 'vi' ? 'vi-VN' : 'en-GB',
        languageCode: SETTINGS.language,
        regionCode: 'VN',
        textDirection: 'ltr',
        decimalSeparator: '.',
        digitGroupingSeparator: ',',
      },
    ],
    getCalendars: () => [
      { calendar: 'gregory', timeZone: 'Asia/Ho_Chi_Minh', uses24hourClock: true, firstWeekday: 2 },
    ],
  },
  ExpoAppleAuthentication: {
    requestAsync: async () => ({
      user: 'apple-1',
      identityToken: 'apple-1',
      authorizationCode: '1',
      fullName: null,
    }),
  },
  ExpoSecureStore: { getValueWithKeyAsync: async () => null, AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 1 },
  ExpoCrypto: {
    getRandomValues: (bytes: Uint8Array) => void bytes.set(bytes.map(() => makeRandom(256))),
    getRandomBytes: (count: number) => Uint8Array.from({ length: count }, () => makeRandom(256)),
    randomUUID: makeId,
  },
  ExpoFontLoader: { getLoadedFonts: () => [], loadAsync: async () => {} },
  ExpoAsset: { downloadAsync: async (url: string) => url },
  ExpoNotificationPresenter: { getPresentedNotificationsAsync: async () => [] },
  ExpoSplashScreen: { preventAutoHideAsync: async () => true },
  ExpoLocation: {
    hasServicesEnabledAsync: async () => true,
    getCurrentPositionAsync: readPosition,
    getLastKnownPositionAsync: readPosition,
    reverseGeocodeAsync: async () => [{ city: 'Đà Nẵng', country: 'Việt Nam', isoCountryCode: 'VN' }],
    geocodeAsync: async () => [],
  },
  ExpoMediaLibrary: {
    MediaType: named('audio', 'photo', 'video', 'unknown'),
    CHANGE_LISTENER_NAME: 'mediaLibraryDidChange',
    SortBy: named('default', 'mediaType', 'width', 'height', 'creationTime', 'modificationTime', 'duration'),
    getAssetsAsync: async () => ({
      assets: photos,
      endCursor: '5',
      hasNextPage: false,
      totalCount: photos.length,
    }),
    getAssetInfoAsync: async (id: string) => photos.find((photo) => photo.id === id),
    getAlbumsAsync: async () => [{ id: 'a', title: 'Camera', assetCount: photos.length }],
    getAlbumAsync: async () => null,
  },
  ExpoImageManipulator: {
    manipulate: (source: string | { uri: string }) => edit(typeof source === 'string' ? source : source.uri),
  },
  ExpoImage: {
    loadAsync: async ({ uri }: { uri: string }) => ({ uri, width: 1200, height: 900, release: () => {} }),
  },
};

const viewEvents = ['Load', 'LoadStart', 'Progress', 'Error', 'Display'];
const made: Record<string, object> = {};

export const makeExpo = (absent: string[]) => ({
  EventEmitter,
  SharedObject,
  SharedRef,
  NativeModule,
  getViewConfig: () => ({
    validAttributes: new Proxy({}, { get: () => true }),
    directEventTypes: Object.fromEntries(
      viewEvents.map((name) => [`top${name}`, { registrationName: `on${name}` }]),
    ),
  }),
  reloadAppAsync: async () => engine.tell('LEFT', 'The app starts anew'),
  uuidv4: makeId,
  uuidv5: makeId,
  modules: new Proxy(
    {},
    {
      has: (_, name) => !absent.includes(String(name)),
      get: (_, name) => {
        if (typeof name !== 'string' || absent.includes(name)) return undefined;
        return (made[name] ??= fill(`expo ${name}`, Object.assign(new NativeModule(), modules[name])));
      },
    },
  ),
});
