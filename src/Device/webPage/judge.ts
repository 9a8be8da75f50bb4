/** "www" before it or not, it is the same site. */
const readSite = (address: string) =>
  /^https?:\/\/(?:www\.)?([^/?#]+)/i.exec(address)?.[1]?.toLowerCase() ?? '';

const IN_FRAME = /^(https?|about|data|blob):/i;

/**
 * Where an address that a page leads to may open: pages of its own site inside the app, those of others in the
 * browser, and schemes that start other apps nowhere.
 */
export const judge = (address: string, page: string, isFrame: boolean): 'inside' | 'browser' | 'nowhere' => {
  if (isFrame) return IN_FRAME.test(address) ? 'inside' : 'nowhere';
  const site = readSite(address);
  if (!site) return 'nowhere';
  return site === readSite(page) ? 'inside' : 'browser';
};
