import { fetch } from 'expo/fetch';

import { readPreview } from './metadata';
import { publicAddress } from './publicAddress';
import type { PageReader } from './types';

const TIMEOUT_MS = 10_000;
const MAX_REDIRECTS = 5;
/** How much of a page is read: what it says about itself stands at its beginning. */
const MAX_BYTES = 512 * 1024;

type Page = { response: Awaited<ReturnType<typeof fetch>>; link: string };

/** Follows redirects itself, since each of them may lead to a private address. */
async function request(address: string, method: 'GET' | 'HEAD', signal: AbortSignal): Promise<Page | null> {
  let url = publicAddress(address);
  for (let i = 0; url && i <= MAX_REDIRECTS; i++) {
    const response = await fetch(url.href, { method, signal, redirect: 'manual', credentials: 'omit' });
    if (response.ok) return { response, link: url.href };
    const next = response.headers.get('location');
    if (response.status < 300 || response.status > 399 || !next) return null;
    url = publicAddress(next, url.href);
  }
  return null;
}

async function readStart({ response }: Page): Promise<string> {
  const reader = response.body?.getReader();
  if (!reader) return '';
  const decoder = new TextDecoder();
  let text = '';
  for (let bytes = 0; bytes < MAX_BYTES && !text.includes('</head>');) {
    const { done, value } = await reader.read();
    if (done) break;
    bytes += value.length;
    text += decoder.decode(value, { stream: true });
  }
  return text.slice(0, MAX_BYTES);
}

/** Gives `null` for every failure; whatever is still on its way then ends. */
async function withinLimit<T>(
  work: (signal: AbortSignal) => Promise<T | null>,
  outer?: AbortSignal,
): Promise<T | null> {
  const controller = new AbortController();
  const abort = () => controller.abort();
  const timer = setTimeout(abort, TIMEOUT_MS);
  outer?.addEventListener('abort', abort);
  try {
    return outer?.aborted ? null : await work(controller.signal);
  } catch {
    return null;
  } finally {
    clearTimeout(timer);
    outer?.removeEventListener('abort', abort);
    abort();
  }
}

export const pageReader: PageReader = {
  head: (url, outer) =>
    withinLimit(async (signal) => {
      const page = await request(url, 'HEAD', signal);
      if (!page) return null;
      const { headers } = page.response;
      return { type: headers.get('content-type') ?? '', length: Number(headers.get('content-length')) || 0 };
    }, outer),
  preview: (url) =>
    withinLimit(async (signal) => {
      const page = await request(url, 'GET', signal);
      if (!page || !/html/i.test(page.response.headers.get('content-type') ?? '')) return null;
      return readPreview(await readStart(page), page.link);
    }),
};
