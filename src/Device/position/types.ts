export type PositionPermission = 'granted' | 'denied' | 'blocked' | 'undetermined';

type PositionOptions = {
  highAccuracy?: boolean;
  timeoutMs?: number;
  /** A position that is no older may be given again. */
  maxAgeMs?: number;
  /** Whether Android may ask for its network's help, if that is switched off. Its question covers the app. */
  mayAsk?: boolean;
};

export type DevicePosition = {
  latitude: number;
  longitude: number;
  /** In degrees; 0 when the device gives none. */
  heading: number;
  /** Whether the position comes from an app that makes up positions. */
  isMock: boolean;
  /** Whether the user lets the app know no more than the part of the town. */
  isRough: boolean;
};

/** The message of the error with which `current` fails. */
export type PositionFailure = 'PERMISSION_DENIED' | 'TIMEOUT' | 'UNAVAILABLE';

export type Position = {
  servicesEnabled(): Promise<boolean>;
  permission(): Promise<PositionPermission>;
  requestPermission(): Promise<PositionPermission>;
  /** Lets the user give or refuse what is missing. False when they can only give it in the system's settings. */
  allow(): Promise<boolean>;
  current(options?: PositionOptions): Promise<DevicePosition>;
};
