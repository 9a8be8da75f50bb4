import { Config } from '@/Config';
import { EVENT } from '@/Config/events';
import { links } from '@/Device/links';
import { pageReader } from '@/Device/pageReader';
import { sharing } from '@/Device/sharing';
import { t } from '@/Locales';
import { emitEvent } from './eventBus';
import { showSuccessMessage } from './flashMessage';
import { toId } from './toId';

/** The host without "www."; empty when there is none. Only what stands before the path may name a user. */
export const getDomain = (address?: string | null): string =>
  /^(?:https?:\/\/)?(?:[^/\\?#\n]*@)?(?:www\.)?([^:/\\?#\n]+)/i.exec(address ?? '')?.[1] ?? '';

/** The address of a site's icon, or nothing. The icon service learns the host alone. */
export const getFaviconURL = async (address?: string | null): Promise<string | undefined> => {
  const host = getDomain(address);
  if (!host) return undefined;
  const scheme = /^https:/i.test(address ?? '') ? 'https' : 'http';
  const candidates = [
    `${Config.FAVICON_URL}?domain=${encodeURIComponent(host)}&sz=256`,
    `${scheme}://${host}/favicon.ico`,
  ];
  for (const candidate of candidates) {
    if (await pageReader.head(candidate)) return candidate;
  }
  return undefined;
};

const escape = (text: string) => text.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');

/** The page of a post on the app's web site. */
export const getUrlPostPreLoadFb = ({ postId }: { postId: number }) => `${Config.DOMAIN_WEB}/post/${postId}`;

/** The post that a link to the app's web site shows. Links to other hosts give nothing. */
export const getPostIdFromURL = (text?: string | null): number | undefined => {
  const site = Config.DOMAIN_WEB.replace(/^https?:\/\//i, '').replace(/\/+$/, '');
  if (!site) return undefined;
  const link = new RegExp(`(?:^|\\s)(?:https?://)?(?:www\\.)?${escape(site)}/+post/+(\\d+)`, 'i');
  return toId(link.exec(text ?? '')?.[1]);
};

const recode = (text: string, change: (text: string) => string) => {
  try {
    return change(text);
  } catch {
    return text;
  }
};

/** Reserved characters such as "/" and "?" stay as they are; so does a text that cannot be changed. */
export const getEncodeURI = (text: string) => recode(text, encodeURI);
export const getDecodeURI = (text: string) => recode(text, decodeURI);

const STARTS_WITH_HOST = /^[^\s/:@?#]+\.[^\s/:@?#]+(:\d+)?([/?#]|$)/;

/** Opens a web page over the app and pauses the videos behind it. */
export const openBrowser = async (address?: string | null): Promise<void> => {
  const text = address?.trim() ?? '';
  const url = STARTS_WITH_HOST.test(text) ? `https://${text}` : text;
  if (!/^https?:/i.test(url) || !(await links.canOpen(url))) return;
  // Not awaited: on some devices the answer comes only when the page is closed.
  void links.openBrowser(url).then((opened) => {
    if (opened) return;
    // Another page is probably still open.
    links.closeBrowser();
    void links.openBrowser(url);
  });
  emitEvent(EVENT.PLAY_VIDEO, '');
};

/** On a device that makes no calls the number is copied for another one. */
export const gotoPhoneCall = async (phoneNumber?: string | null): Promise<void> => {
  if (!phoneNumber || (await links.call(phoneNumber))) return;
  if (await sharing.copy(phoneNumber)) showSuccessMessage({ message: t('common.copied') });
};
