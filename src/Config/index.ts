import { version } from './version.json';

// Each name is spelled out: a computed process.env[...] is empty in a built app.
const services = process.env.EXPO_PUBLIC_SERVICES || globalThis.location?.origin || '';

/** The build's settings. Addresses that are not set follow from the address of the local services. */
export const Config = {
  /** Address of the local services; also tells which private host the app may talk to while developing. */
  SERVICES: services,
  /** "Development", "Staging" or "Production". */
  ENV: process.env.EXPO_PUBLIC_ENV || 'Development',
  APP_VERSION: version,

  GRAPHQL_IP: process.env.EXPO_PUBLIC_GRAPHQL_IP || services,
  AUTH_SERVICE: process.env.EXPO_PUBLIC_AUTH_SERVICE || `${services}/auth`,
  MESSAGES_IP: process.env.EXPO_PUBLIC_MESSAGES_IP || `${services}/messages`,
  MEDIA_CONTENTS_IP: process.env.EXPO_PUBLIC_MEDIA_CONTENTS_IP || `${services}/media-contents/upload`,
  AWS_S3_MEDIA_URL: process.env.EXPO_PUBLIC_AWS_S3_MEDIA_URL || `${services}/media-store`,
  DOMAIN_WEB: process.env.EXPO_PUBLIC_DOMAIN_WEB || `${services}/web`,

  /** Weather forecast service, up to the path before "/forecast". */
  OPEN_METEO: process.env.EXPO_PUBLIC_OPEN_METEO || `${services}/weather`,
  /** Answers a HEAD request without content while the network is there. */
  PROBE_URL: process.env.EXPO_PUBLIC_PROBE_URL || `${services}/generate_204`,
  /** Gives the icon of a web site. */
  FAVICON_URL: process.env.EXPO_PUBLIC_FAVICON_URL || `${services}/s2/favicons`,
  /** Map tiles of the browser version, with {z}, {x} and {y}; empty draws the built-in outlines. */
  MAP_TILES_URL: process.env.EXPO_PUBLIC_MAP_TILES_URL || '',

  /** Value of the header "tv-x-header". It names the client and protects nothing: every user can read it. */
  CLIENT_KEY: process.env.EXPO_PUBLIC_CLIENT_KEY || '',
  /** Google sign-in: the iOS client and the web client. */
  CLIENT_ID: process.env.EXPO_PUBLIC_CLIENT_ID || '',
  WEB_CLIENT_ID: process.env.EXPO_PUBLIC_WEB_CLIENT_ID || '',
  /** What a deep link into the app begins with. */
  PREFIX_LINKING: process.env.EXPO_PUBLIC_PREFIX_LINKING || 'tavuro://',

  /** Each of these is off while it is empty. */
  SENTRY_DSN: process.env.EXPO_PUBLIC_SENTRY_DSN || '',
  ANALYTICS_URL: process.env.EXPO_PUBLIC_ANALYTICS_URL || '',
  REMOTE_CONFIG_URL: process.env.EXPO_PUBLIC_REMOTE_CONFIG_URL || '',
};
