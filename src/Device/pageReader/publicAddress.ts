import { Config } from '@/Config';

const PRIVATE_NAMES = /(^|\.)(localhost|local|internal|intranet|lan|home|home\.arpa|corp)$/;

// "This network", private, carrier and link-local ranges, test networks, multicast and what lies above it.
const PRIVATE_IPV4 =
  /^(0|10|127|22[4-9]|2[3-5]\d)\.|^100\.(6[4-9]|[7-9]\d|1[01]\d|12[0-7])\.|^169\.254\.|^172\.(1[6-9]|2\d|3[01])\.|^192\.(168|0\.[02])\.|^198\.(1[89]|51\.100)\.|^203\.0\.113\./;

function isPublicHost(host: string): boolean {
  // A phone leaves other letters to its network layer, which may turn them into a private address: "127.0.0.①".
  if (!/^[\x21-\x7e]+$/.test(host)) return false;
  // Of IPv6 only the range that is given out worldwide; it holds no form that wraps an IPv4 address but 2002:.
  if (host.startsWith('[')) return /^\[[23][0-9a-f]{3}:/.test(host) && !host.startsWith('[2002:');
  if (/^[\d.]+$/.test(host)) return !PRIVATE_IPV4.test(host);
  const name = host.replace(/\.$/, '');
  return name.includes('.') && !PRIVATE_NAMES.test(name);
}

/**
 * The address when the app may read it for a link preview, else `null`. Addresses come from messages of other
 * people: they must not make the phone ask devices in its own network.
 */
export function publicAddress(address: string, base?: string): URL | null {
  let url: URL;
  try {
    url = new URL(address, base);
  } catch {
    return null;
  }
  if (!/^https?:$/.test(url.protocol) || url.username || url.password) return null;
  const isLocalService =
    Config.ENV === 'Development' && !!Config.SERVICES && url.origin === new URL(Config.SERVICES).origin;
  return isLocalService || isPublicHost(url.hostname) ? url : null;
}
