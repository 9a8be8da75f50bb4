export type PositionPermission = 'granted' | 'denied' | 'blocked' | 'undetermined';

type PositionOptions = {
  highAccuracy?: boolean;
  timeoutMs?: number;
  /** A position that is no older may be given again. */
  maxAgeMs?: number;
};

export type DevicePosition = {
  latitude: number;
  longitude: number;
  /** In degrees; 0 when the device gives none. */
  heading: number;
  /** Whether the position comes from an app that makes up positions. */
  isMock: boolean;
};

/** The message of the error with which `current` fails. */
export type PositionFailure = 'PERMISSION_DENIED' | 'TIMEOUT' | 'UNAVAILABLE';

export type Position = {
  servicesEnabled(): Promise<boolean>;
  permission(): Promise<PositionPermission>;
  requestPermission(): Promise<PositionPermission>;
  current(options?: PositionOptions): Promise<DevicePosition>;
};
