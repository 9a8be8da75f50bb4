import type { PagePreview } from './types';

const ENTITIES: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', apos: "'", nbsp: ' ' };

function decoded(text: string): string {
  return text
    .replace(/&(?:#x([0-9a-f]{1,6})|#(\d{1,7})|([a-z]+));/gi, (entity, hex, decimal, name) => {
      if (name) return ENTITIES[name.toLowerCase()] ?? entity;
      const code = hex ? parseInt(hex, 16) : Number(decimal);
      return code <= 0x10ffff ? String.fromCodePoint(code) : entity;
    })
    .replace(/\s+/g, ' ')
    .trim();
}

// Pages are written by strangers: with these limits every search below ends soon, however odd the text.
const MAX_TAGS = 200;
const MAX_TAG_LENGTH = 4096;

const ATTRIBUTE = /([^\s"'=<>/]{1,40})\s{0,9}=\s{0,9}(?:"([^"]*)"|'([^']*)'|([^\s"'>]+))/g;

/** The attributes of one tag, names in lower case. */
function attributesOf(tag: string): Record<string, string> {
  const found: Record<string, string> = {};
  for (const [, name, double, single, bare] of tag.matchAll(ATTRIBUTE)) {
    found[name.toLowerCase()] = decoded(double ?? single ?? bare);
  }
  return found;
}

/** The page's own words about itself: the first value of each name counts. */
function metaOf(html: string): Map<string, string> {
  const meta = new Map<string, string>();
  let count = 0;
  for (const { index } of html.matchAll(/<meta\s/gi)) {
    if (++count > MAX_TAGS) break;
    const start = html.slice(index, index + MAX_TAG_LENGTH);
    const tag = /^(?:"[^"]*"|'[^']*'|[^"'>])*>/.exec(start)?.[0] ?? '';
    const { property, name, content } = attributesOf(tag);
    const key = (property ?? name)?.toLowerCase();
    if (key && content && !meta.has(key)) meta.set(key, content);
  }
  return meta;
}

function pictureAddress(address: string | undefined, page: string): string | undefined {
  if (!address) return undefined;
  try {
    const url = new URL(address, page);
    return /^https?:$/.test(url.protocol) ? url.href : undefined;
  } catch {
    return undefined;
  }
}

export function readPreview(html: string, link: string): PagePreview {
  const meta = metaOf(html);
  const first = (...names: string[]) => names.map((name) => meta.get(name)).find(Boolean);

  const title =
    first('og:title', 'twitter:title') ?? decoded(/<title[^>]{0,200}>([^<]{0,1000})/i.exec(html)?.[1] ?? '');
  const url = pictureAddress(first('og:image:secure_url', 'og:image', 'og:image:url', 'twitter:image'), link);
  const width = Number(first('og:image:width')) || undefined;
  const height = Number(first('og:image:height')) || undefined;

  return {
    title,
    description: first('og:description', 'twitter:description', 'description') ?? '',
    ...(url && { image: { url, width, height } }),
    link,
  };
}
