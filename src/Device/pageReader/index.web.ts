import { Config } from '@/Config';

import type { PagePreview, PageReader } from './types';

const TIMEOUT_MS = 10_000;

/** A page may not read other sites: the local services read them for it. */
export const pageReader: PageReader = {
  async head(url, signal) {
    try {
      const { ok, headers } = await fetch(url, { method: 'HEAD', credentials: 'omit', signal });
      if (!ok) return null;
      return { type: headers.get('content-type') ?? '', length: Number(headers.get('content-length')) || 0 };
    } catch {
      return null;
    }
  },
  async preview(url) {
    try {
      const response = await fetch(`${Config.SERVICES}/preview?url=${encodeURIComponent(url)}`, {
        signal: AbortSignal.timeout(TIMEOUT_MS),
      });
      return response.ok ? ((await response.json()) as PagePreview | null) : null;
    } catch {
      return null;
    }
  },
};
