import * as Location from 'expo-location';
import { Platform } from 'react-native';

import { inTime } from '../inTime';
import type { Position, PositionFailure, PositionPermission } from './types';

const failure = (reason: PositionFailure) => new Error(reason);

function permissionOf(answer: Location.LocationPermissionResponse): PositionPermission {
  if (answer.granted) return 'granted';
  if (!answer.canAskAgain) return 'blocked';
  return answer.status === Location.PermissionStatus.UNDETERMINED ? 'undetermined' : 'denied';
}

const isRough = ({ ios, android }: Location.LocationPermissionResponse) =>
  ios?.accuracy === 'reduced' || android?.accuracy === 'coarse';

const positionOf = ({ coords, mocked }: Location.LocationObject) => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
  // iOS gives -1 while it does not know the direction.
  heading: Math.max(coords.heading ?? 0, 0),
  isMock: mocked ?? false,
});

async function ask(accuracy: Location.Accuracy, mayAsk: boolean): Promise<Location.LocationObject> {
  try {
    return await Location.getCurrentPositionAsync({ accuracy, mayShowUserSettingsDialog: mayAsk });
  } catch {
    throw failure('UNAVAILABLE');
  }
}

export const position: Position = {
  servicesEnabled: () => Location.hasServicesEnabledAsync(),
  permission: async () => permissionOf(await Location.getForegroundPermissionsAsync()),
  requestPermission: async () => permissionOf(await Location.requestForegroundPermissionsAsync()),
  async allow() {
    const former = await Location.getForegroundPermissionsAsync();
    if (!former.granted) {
      // Who has chosen "ask every time" in the settings counts as refusing for good until they are asked again.
      const answer = await Location.requestForegroundPermissionsAsync();
      return answer.granted || answer.canAskAgain || former.canAskAgain;
    }
    if (Platform.OS === 'android' && !(await Location.hasServicesEnabledAsync())) {
      // The app's own settings do not hold the switch for the whole phone.
      await Location.enableNetworkProviderAsync().catch(() => {});
      return true;
    }
    return isRough(former) && !isRough(await Location.requestForegroundPermissionsAsync());
  },
  async current({ highAccuracy = true, timeoutMs = 15000, maxAgeMs = 0, mayAsk = true } = {}) {
    const permission = await Location.getForegroundPermissionsAsync();
    if (!permission.granted) throw failure('PERMISSION_DENIED');
    const last = maxAgeMs ? await Location.getLastKnownPositionAsync({ maxAge: maxAgeMs }) : null;
    const accuracy = highAccuracy ? Location.Accuracy.High : Location.Accuracy.Balanced;
    const found = last ?? (await inTime(ask(accuracy, mayAsk), timeoutMs));
    return { ...positionOf(found), isRough: isRough(permission) };
  },
};
