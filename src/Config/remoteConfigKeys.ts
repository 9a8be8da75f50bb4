import type { ValueOf } from './valueOf';

/** Names of remote settings. The app reads `TAVURO_USER_IDS` alone: no other may reach a device. */
export const REMOTE_CONFIG_KEY = {
  SECRET_KEY_A: 'SECRET_KEY_A',
  SECRET_KEY_B: 'SECRET_KEY_B',
  SECRET_KEY_C: 'SECRET_KEY_C',
  SECRET_KEY_D: 'SECRET_KEY_D',
  FB_CLIENT_ID: 'FB_CLIENT_ID',
  FB_CLIENT_SECRET: 'FB_CLIENT_SECRET',
  TAVURO_USER_IDS: 'TAVURO_USER_IDS',
} as const;
export type REMOTE_CONFIG_KEY = ValueOf<typeof REMOTE_CONFIG_KEY>;
