import { inTime, makeHeaders, withQuery, type Method } from './http';
import { withRenewal } from './withRenewal';

const TIME_OUT = 10000;

/** Why a service refuses: `message` is a code, or a JSON text about a locked account. */
type Refusal = { error?: { message?: string } };

/** What every request gives; none throws. Without an answer there is neither `status` nor `data`. */
export type Reply<Data = unknown> =
  | { ok: true; status: number; data: Data }
  | { ok: false; status?: number; data?: Refusal };

/** What a service has answered. A refusal becomes an error that `tellFailure` has words for. */
export const needData = <Data>(reply: Reply<Data>): Data => {
  if (reply.ok) return reply.data;
  throw Object.assign(new Error(reply.data?.error?.message ?? 'The service has not answered'), reply);
};

type Content = {
  params?: object;
  data?: unknown;
  /** In place of the client's own header; the empty text sends none. */
  authorization?: string;
  /** Lets the caller abort the request. */
  controller?: AbortController;
};

/**
 * A path whose inserted ids stay one segment each, whatever a push message or a link put into them. There is
 * no path for an id that would lead to another one.
 */
export const path = (texts: TemplateStringsArray, ...ids: string[]) =>
  ids.some((id) => !id || id === '.' || id === '..')
    ? undefined
    : String.raw({ raw: texts }, ...ids.map(encodeURIComponent));

export const createClient = (baseURL: string) => {
  /** What all requests share; `authorization` is the signed-in user's. */
  const api = { baseURL, timeout: TIME_OUT, authorization: '' };

  const request = (method: Method, url: string, content: Content, authorization: string) =>
    inTime(
      async (signal) => {
        const response = await fetch(withQuery(baseURL + url, content.params), {
          method,
          signal,
          headers: makeHeaders(authorization),
          body: content.data === undefined ? undefined : JSON.stringify(content.data),
        });
        const text = await response.text();
        // A network's log-in page or a proxy's error page fails here: the service itself answers in JSON.
        return { status: response.status, data: text ? JSON.parse(text) : undefined };
      },
      api.timeout,
      content.controller,
    );

  const send = async <Data>(
    method: Method,
    url: string | undefined,
    content: Content = {},
  ): Promise<Reply<Data>> => {
    if (!url) return { ok: false };
    try {
      const { status, data } = await withRenewal(
        content.authorization ?? api.authorization,
        (authorization) => request(method, url, content, authorization),
      );
      return status >= 200 && status < 300 ? { ok: true, status, data } : { ok: false, status, data };
    } catch {
      return { ok: false };
    }
  };

  return { api, send };
};
