import { BLOCK_USER_REASON_CONTENT } from '@/Config/blockReasons';
import { ErrorCode } from '@/Config/errorCodes';
import { AUTO_HIDE_CREATE_POST_FAILED_TIME, AUTO_HIDE_PLASH_MESSAGE_TIME } from '@/Config/flashTimes';
import { t, type TextKey } from '@/Locales';

type MessageKind = 'danger' | 'success' | 'warning' | 'info' | 'default';

/** What else can be done about a message, by a button beside it. */
type BannerAction = { text: string; press: () => void };

type MessageRequest = {
  message?: string;
  description?: string;
  /** Shows the banner inside the open modal, if there is one. */
  intoModal?: boolean;
  autoHide?: boolean;
  duration?: number;
  onRetry?: () => void;
  action?: BannerAction;
  /** Besides closing the banner. */
  onPress?: () => void;
};

export type BannerOptions = {
  type: MessageKind;
  position: 'bottom';
  message?: string;
  description?: string;
  autoHide: boolean;
  duration?: number;
  onRetry?: () => void;
  action?: BannerAction;
  onPress?: () => void;
};

export type ShowBanner = (options: BannerOptions) => unknown;

let appHost: ShowBanner | undefined;
/** Those of the open modals, the newest at the end. */
const modalHosts: ShowBanner[] = [];

export const setAppFlashHost = (host: ShowBanner) => {
  appHost = host;
  return () => {
    if (appHost === host) appHost = undefined;
  };
};

/** Puts a modal's host on top of the others; the returned function takes away only this one. */
export const addModalFlashHost = (host: ShowBanner) => {
  modalHosts.push(host);
  return () => {
    const place = modalHosts.indexOf(host);
    if (place >= 0) modalHosts.splice(place, 1);
  };
};

export const showMessageInModal = (options: BannerOptions) => (modalHosts.at(-1) ?? appHost)?.(options);

const show = (type: MessageKind, request: MessageRequest) => {
  const { message, description, onRetry, onPress, action, intoModal = false, autoHide = true } = request;
  const { duration = AUTO_HIDE_PLASH_MESSAGE_TIME } = request;
  const options: BannerOptions = { type, position: 'bottom', message, description, autoHide, onRetry };
  if (autoHide) options.duration = duration;
  if (onPress) options.onPress = onPress;
  if (action) options.action = action;
  if (intoModal) showMessageInModal(options);
  else appHost?.(options);
};

/** An error without any text stays silent: so do server codes that have no wording. */
export const showErrorMessage = (request: MessageRequest) => {
  if (request.message || request.description) show('danger', request);
};
export const showSuccessMessage = (request: MessageRequest) => show('success', request);
export const showWarningMessage = (request: MessageRequest) => show('warning', request);
export const showInfoMessage = (request: MessageRequest) => show('info', request);

/** Stays as long as an offer to retry. */
export const showFoundMessage = (request: MessageRequest) =>
  show('info', { ...request, duration: AUTO_HIDE_CREATE_POST_FAILED_TIME });

/** Use `beginAttempt` of `retryOffers.ts`, which also takes the offer back in time. */
export const showErrorCreatePost = (request: MessageRequest) =>
  show('default', { ...request, duration: AUTO_HIDE_CREATE_POST_FAILED_TIME });

const errorTexts = new Map<string, TextKey>([
  ['UPDATE_PASSWORD_FAIL', 'error.update.password'],
  [ErrorCode.DUPLICATE_EMAIL, 'error.duplicate.email'],
  [ErrorCode.INVALID_EMAIL, 'errors.login.email.invalid'],
  [ErrorCode.INVALID_CODE, 'errors.code.invalid'],
  [ErrorCode.EXPIRED_CODE, 'errors.code.expired'],
  [ErrorCode.DISPOSABLE_DOMAIN, 'errors.register.email.invalid'],
  [ErrorCode.INVALID_TOKEN, 'errors.invalid.token'],
]);

/** The text for a server's error code; empty for one that means nothing to users. */
export const getMessageError = (code?: string | null) => {
  const key = errorTexts.get(code ?? '');
  return key ? t(key) : '';
};

/** Why an account is locked: the text of a reason that the server names by its code, or the server's own words. */
export const getBlockUserMessage = (reason?: string | null) => {
  const key = BLOCK_USER_REASON_CONTENT[reason ?? ''];
  if (key) return t(key);
  return reason?.trim() ? reason : t('sweet.user.community.rules');
};
