import { getDomain } from '@/Utils/links';

const KNOWN_SITES = [
  ['facebook.com', 'Facebook'],
  ['youtube.com', 'Youtube'],
  ['youtu.be', 'Youtube'],
  ['tiktok.com', 'TikTok'],
] as const;

/** What the card of a link says of where it leads. */
export const getLinkSource = (address?: string | null): string => {
  const text = address?.trim();
  if (!text) return 'Link';
  const host = getDomain(text);
  const isOn = (site: string) => host === site || host.endsWith(`.${site}`);
  // A browser leaves out line breaks: what stands before one may be half of another host.
  const known = /\s/.test(text) ? undefined : KNOWN_SITES.find(([site]) => isOn(site));
  return known?.[1] ?? (host || text);
};
