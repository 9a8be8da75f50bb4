import * as Location from 'expo-location';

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

async function ask(accuracy: Location.Accuracy): Promise<Location.LocationObject> {
  try {
    return await Location.getCurrentPositionAsync({ accuracy, mayShowUserSettingsDialog: true });
  } catch {
    throw failure('UNAVAILABLE');
  }
}

export const position: Position = {
  servicesEnabled: () => Location.hasServicesEnabledAsync(),
  permission: async () => permissionOf(await Location.getForegroundPermissionsAsync()),
  requestPermission: async () => permissionOf(await Location.requestForegroundPermissionsAsync()),
  async current({ highAccuracy = true, timeoutMs = 15000, maxAgeMs = 0 } = {}) {
    const { granted } = await Location.getForegroundPermissionsAsync();
    if (!granted) throw failure('PERMISSION_DENIED');
    const last = maxAgeMs ? await Location.getLastKnownPositionAsync({ maxAge: maxAgeMs }) : null;
    const accuracy = highAccuracy ? Location.Accuracy.High : Location.Accuracy.Balanced;
    return positionOf(last ?? (await inTime(ask(accuracy), timeoutMs)));
  },
};
