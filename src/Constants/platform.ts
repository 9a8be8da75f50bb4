import { platform } from '@/Device/platform';

// For looks only: both are false in a browser. What a device can do is asked in src/Device.
export const IS_IOS = platform.os === 'ios';
export const IS_ANDROID = platform.os === 'android';
