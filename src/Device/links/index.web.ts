/*
 * Answers the link operations in a browser. An address that comes from the caller goes through the
 * shared checks first, and true means that it passed them, not that a page has opened.
 */
import { dev } from '../dev';
import { diallerAddress, directionsAddress, pageAddress, safeAddress } from './addresses';
import type { Links } from './types';

/** Web pages open in a new tab; for other apps the call is only noted. */
async function open(operation: string, address: string | null): Promise<boolean> {
  dev.record('links', operation, address);
  // With "noopener" window.open returns null even when it succeeds, so its result tells nothing.
  // An address such as "tel:113" opens no tab and still answers true.
  if (address && pageAddress(address)) window.open(address, '_blank', 'noopener');
  return address !== null;
}

export const links: Links = {
  canOpen: async (url) => safeAddress(url) !== null,
  open: (url) => open('open', safeAddress(url)),
  call: (phoneNumber) => open('call', diallerAddress(phoneNumber)),
  directions: (to) => open('directions', directionsAddress(to, 'web')),
  async openSettings() {
    dev.record('links', 'openSettings');
    return true;
  },
  async openStore() {
    dev.record('links', 'openStore');
    return true;
  },
  openBrowser: (url) => open('openBrowser', pageAddress(url)),
  closeBrowser: () => dev.record('links', 'closeBrowser'),
};
