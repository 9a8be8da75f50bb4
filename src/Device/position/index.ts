import * as Location from 'expo-location';
import { Platform } from 'react-native';

import { inTime } from '../inTime';
import type { DevicePosition, Position, PositionFailure, PositionPermission } from './types';

const failure = (reason: PositionFailure) => new Error(reason);

function permissionOf(answer: Location.LocationPermissionResponse): PositionPermission {
  if (answer.granted) return 'granted';
  if (!answer.canAskAgain) return 'blocked';
  return answer.status === Location.PermissionStatus.UNDETERMINED ? 'undetermined' : 'denied';
}

const positionOf = ({ coords, mocked }: Location.LocationObject): DevicePosition => ({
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
    const { granted } = await Location.getForegroundPermissionsAsync();
    // Who has chosen "ask every time" in the settings counts as refusing for good until they are asked again.
    if (!granted) return (await Location.requestForegroundPermissionsAsync()).granted;
    if (Platform.OS !== 'android' || (await Location.hasServicesEnabledAsync())) return false;
    // The app's own settings do not hold the switch for the whole phone.
    await Location.enableNetworkProviderAsync().catch(() => {});
    return true;
  },
  async current({ highAccuracy = true, timeoutMs = 15000, maxAgeMs = 0, mayAsk = true } = {}) {
    const { granted } = await Location.getForegroundPermissionsAsync();
    if (!granted) throw failure('PERMISSION_DENIED');
    const last = maxAgeMs ? await Location.getLastKnownPositionAsync({ maxAge: maxAgeMs }) : null;
    const accuracy = highAccuracy ? Location.Accuracy.High : Location.Accuracy.Balanced;
    return positionOf(last ?? (await inTime(ask(accuracy, mayAsk), timeoutMs)));
  },
};
