/*
 * Builds the service addresses from `Config` once, when the module loads, and sets the time limits
 * for requests.
 */
import { Config } from './index';

export const { AUTH_SERVICE, MEDIA_CONTENTS_IP, MESSAGES_IP, AWS_S3_MEDIA_URL, DOMAIN_WEB, OPEN_METEO } =
  Config;

export const END_POINT = `${Config.GRAPHQL_IP}/graphql`;
export const UPLOAD_URL_MESSAGE = `${MEDIA_CONTENTS_IP}/message`;
export const TRANSLATION_URL = `${MESSAGES_IP}/translation`;
/** Terms of use; the code of the language follows. */
export const POLICY_URL = `${DOMAIN_WEB}/terms/`;

// Milliseconds.
export const TIME_OUT_REQUEST = 25000;
/**
 * One hour: 60 × 60 × 1000.
 */
export const TIMEOUT_UPLOAD_FILE = 3600000;
export const TIMEOUT_SEND_MESSAGE = 60000;
