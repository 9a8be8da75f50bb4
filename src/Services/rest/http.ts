import { platform } from '@/Device/platform';
import { LineFailure } from '@/Utils/lineFailure';

const JSON_HEADERS = { Accept: 'application/json', 'Content-Type': 'application/json' };

/**
 * Phones put answers into a cache on the disk, as they are: whole conversations would lie there, also after a
 * log-out. A browser would have to ask the service whether it may send such a header.
 */
const PRIVATE: Record<string, string> = platform.os === 'web' ? {} : { 'Cache-Control': 'no-store' };

export type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

/** An address with its query. What is missing is left out; lists go out as repeated keys. */
export const withQuery = (url: string, query: object = {}) => {
  const pairs = Object.entries(query)
    .flatMap(([name, value]) => (Array.isArray(value) ? value.map((item) => [name, item]) : [[name, value]]))
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`);
  return pairs.length ? `${url}?${pairs.join('&')}` : url;
};

/** Runs a request that can be aborted, and aborts it when its time is up. */
export const inTime = async <Answer>(
  run: (signal: AbortSignal) => Promise<Answer>,
  timeout: number,
  controller = new AbortController(),
) => {
  const timer = setTimeout(() => controller.abort(), timeout);
  try {
    return await run(controller.signal);
  } finally {
    clearTimeout(timer);
  }
};

/** JSON headers, the authorization only when there is one, then the caller's own. */
export const makeHeaders = (authorization = '', own?: Record<string, string>) => ({
  ...JSON_HEADERS,
  ...(authorization && { Authorization: authorization, ...PRIVATE }),
  ...own,
});

const loseLine = (cause: unknown): never => {
  throw new LineFailure(cause);
};

/** `fetch` for all clients: a line that is lost, also while the body comes, is a `LineFailure`. */
export const fetchAnswer: typeof fetch = async (...request) => {
  const response = await fetch(...request).catch(loseLine);
  const readText = response.text.bind(response);
  // On phones the response belongs to native code, which may not let its members be assigned.
  return Object.defineProperty(response, 'text', { value: () => readText().catch(loseLine) });
};

/** The log-in page of a network, which it sends in place of any answer. Proxies of a broken service send pages too. */
export const checkIsLogInPage = ({ status, headers }: Response) =>
  status < 500 && !!headers.get('content-type')?.startsWith('text/html');
