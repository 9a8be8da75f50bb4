import type { Point } from './types';

// Anything else could run a script in the page or start a foreign app with made-up values.
const SCHEMES = [
  'http:',
  'https:',
  'mailto:',
  'tel:',
  'sms:',
  'geo:',
  'maps:',
  'comgooglemaps:',
  'market:',
  'itms-apps:',
  'tavuro:',
];

function parsed(address: string): URL | null {
  try {
    return new URL(address.trim());
  } catch {
    return null;
  }
}

/** The address as it may be given to the system, or `null`. */
export function safeAddress(address: string): string | null {
  const url = parsed(address);
  return url && SCHEMES.includes(url.protocol) ? url.href : null;
}

/** The address of a web page, or `null`. */
export function pageAddress(address: string): string | null {
  const url = parsed(address);
  return url && /^https?:$/.test(url.protocol) ? url.href : null;
}

/** Only digits and a leading plus reach the dialler: "*" and "#" are commands to the phone network. */
export function diallerAddress(phoneNumber: string): string | null {
  const digits = phoneNumber.replace(/\D/g, '');
  const plus = phoneNumber.trim().startsWith('+') ? '+' : '';
  return digits ? `tel:${plus}${digits}` : null;
}

export function directionsAddress({ latitude, longitude }: Point, os: 'ios' | 'android' | 'web'): string {
  const to = `${latitude},${longitude}`;
  return os === 'ios'
    ? `https://maps.apple.com/?daddr=${to}`
    : `https://www.google.com/maps/dir/?api=1&destination=${to}`;
}
