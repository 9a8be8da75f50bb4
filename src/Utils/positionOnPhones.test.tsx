import * as Location from 'expo-location';
import { Platform } from 'react-native';

import { position } from '@/Device/position';

import { checkPermissionAndGetMyCoordinate } from './position';

/** An Android phone. Whoever it asks to switch something on says no, and is back in the app. */
jest.mock('expo-location', () => {
  const phone = { asked: [] as string[] } as typeof ALL_GIVEN & { asked: string[] };
  const ask = (what: string) => void phone.asked.push(what);
  return {
    phone,
    Accuracy: {},
    PermissionStatus: {},
    hasServicesEnabledAsync: async () => phone.isOn,
    getForegroundPermissionsAsync: async () => ({
      granted: phone.isAllowed,
      canAskAgain: phone.isAllowed || phone.refusals < 2,
      android: { accuracy: phone.accuracy },
    }),
    async requestForegroundPermissionsAsync() {
      ask('permission');
      if (phone.isRefusing) phone.refusals += 1;
      const granted = !phone.isRefusing;
      return { granted, canAskAgain: granted || phone.refusals < 2, android: { accuracy: 'fine' } };
    },
    async enableNetworkProviderAsync() {
      ask('network');
      throw new Error('Refused');
    },
    getLastKnownPositionAsync: async () => null,
    async getCurrentPositionAsync({ mayShowUserSettingsDialog = true }) {
      if (!phone.hasNetwork && mayShowUserSettingsDialog) {
        ask('network');
        throw new Error('Refused');
      }
      return { coords: { latitude: 16, longitude: 108, heading: 0 } };
    },
  };
});

const ALL_GIVEN = {
  isAllowed: true,
  accuracy: 'fine',
  isOn: true,
  hasNetwork: true,
  isRefusing: false,
  /** After the second one Android asks no more, unless something else was chosen in the settings since. */
  refusals: 0,
};
const { phone } = Location as unknown as { phone: typeof ALL_GIVEN & { asked: string[] } };

beforeAll(() => void jest.replaceProperty(Platform, 'OS', 'android'));
beforeEach(() => void Object.assign(phone, ALL_GIVEN, { asked: [] }));

test('who wants no help of the network is not asked again when the question has gone', async () => {
  phone.hasNetwork = false;
  const read = (onlyGetPermission: boolean) =>
    checkPermissionAndGetMyCoordinate({ onlyGetPermission, shouldThrowError: false });
  expect(await read(false)).toBeUndefined();
  expect(await read(true)).toMatchObject({ latitude: 16, longitude: 108 });
  expect(phone.asked).toEqual(['network']);
});

test('who tells no more than the part of the town cannot show that they are at a place', async () => {
  phone.accuracy = 'coarse';
  expect(await checkPermissionAndGetMyCoordinate()).toMatchObject({ latitude: 16 });
  await expect(checkPermissionAndGetMyCoordinate({ mustBeExact: true })).rejects.toThrow('PERMISSION_DENIED');
});

test.each([
  [
    'the permission, though it counts as refused for good',
    { isAllowed: false, refusals: 2 },
    true,
    ['permission'],
  ],
  [
    'the permission, which is refused again',
    { isAllowed: false, refusals: 1, isRefusing: true },
    true,
    ['permission'],
  ],
  [
    'the permission, for which the system no longer asks',
    { isAllowed: false, refusals: 2, isRefusing: true },
    false,
    ['permission'],
  ],
  ['the switch of the whole phone', { isOn: false, hasNetwork: false }, true, ['network']],
  ['the exact position', { accuracy: 'coarse' }, true, ['permission']],
  ['nothing that the system asks for', {}, false, []],
])('what is missing is %s', async (_, missing, isDone, asked) => {
  Object.assign(phone, missing);
  expect(await position.allow()).toBe(isDone);
  expect(phone.asked).toEqual(asked);
});
