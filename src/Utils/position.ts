import { ErrorCode } from '@/Config/errorCodes';
import { lifecycle } from '@/Device/lifecycle';
import { position } from '@/Device/position';
import type { DevicePosition, PositionPermission } from '@/Device/position/types';

export type MyCoordinate = { latitude: number; longitude: number; heading: number };

export type MyCoordinateOptions = {
  enableHighAccuracy?: boolean;
  /** In milliseconds. */
  timeout?: number;
  /** In milliseconds: a position that is no older may be given again. */
  maximumAge?: number;
};

type PermissionCheck = {
  /** Whether the device's location services are on. */
  locationEnable: boolean;
  permissionStatus: PositionPermission | 'unavailable';
};

type MyCoordinateRequest = {
  /** Reads the position without asking the user for anything. */
  onlyGetPermission?: boolean;
  shouldThrowError?: boolean;
  needToCheckMockLocation?: boolean;
  /** For whoever has to be at a place: the part of the town will not do. */
  mustBeExact?: boolean;
  options?: MyCoordinateOptions;
};

export const checkLocationPermission = async ({
  onlyGetPermission = false,
}: Pick<MyCoordinateRequest, 'onlyGetPermission'> = {}): Promise<PermissionCheck> => {
  try {
    const locationEnable = await position.servicesEnabled();
    const status = await position.permission();
    const canAsk = status === 'denied' || status === 'undetermined';
    const permissionStatus = canAsk && !onlyGetPermission ? await position.requestPermission() : status;
    return { locationEnable, permissionStatus };
  } catch {
    return { locationEnable: false, permissionStatus: 'unavailable' };
  }
};

export const readyPermissionLocation = async (permissionStatus?: string) =>
  permissionStatus === 'granted' && (await position.servicesEnabled());

/** Waits for a running transition of the screen, which the request would disturb. */
const readPosition = async (options: MyCoordinateOptions = {}, mayAsk = true): Promise<DevicePosition> => {
  const { enableHighAccuracy = true, timeout = 15_000, maximumAge = 3000 } = options;
  await new Promise<void>((ready) => {
    lifecycle.afterInteractions(ready);
  });
  return position.current({
    highAccuracy: enableHighAccuracy,
    timeoutMs: timeout,
    maxAgeMs: maximumAge,
    mayAsk,
  });
};

const toCoordinate = ({ latitude, longitude, heading }: DevicePosition): MyCoordinate => ({
  latitude,
  longitude,
  heading: heading || 0,
});

export const getMyCoordinate = async (options?: MyCoordinateOptions) =>
  toCoordinate(await readPosition(options));

/** Whether the position comes from an app that makes up positions. */
export const checkMockLocation = async () => (await readPosition()).isMock;

const refuse = () => new Error(ErrorCode.PERMISSION_DENIED);

/**
 * The device's position. Fails with the message "PERMISSION_DENIED" when the user has to change something:
 * location services, the permission or, if asked for, a made-up or rough position.
 */
export function checkPermissionAndGetMyCoordinate(
  request?: MyCoordinateRequest & { shouldThrowError?: true },
): Promise<MyCoordinate>;
export function checkPermissionAndGetMyCoordinate(
  request: MyCoordinateRequest,
): Promise<MyCoordinate | undefined>;
export async function checkPermissionAndGetMyCoordinate({
  onlyGetPermission = false,
  shouldThrowError = true,
  needToCheckMockLocation = false,
  mustBeExact = false,
  options,
}: MyCoordinateRequest = {}) {
  try {
    const { locationEnable, permissionStatus } = await checkLocationPermission({ onlyGetPermission });
    if (!locationEnable || permissionStatus !== 'granted') throw refuse();
    const found = await readPosition(options, !onlyGetPermission);
    if ((needToCheckMockLocation && found.isMock) || (mustBeExact && found.isRough)) throw refuse();
    return toCoordinate(found);
  } catch (error) {
    if (shouldThrowError) throw error;
    return undefined;
  }
}
