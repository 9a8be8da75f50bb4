import { withoutDirectionMarks } from '@/Utils/directionMarks';
import { readRecord } from '@/Utils/json';
import { LineFailure } from '@/Utils/lineFailure';

import { withRenewal } from '../withRenewal';
import { checkIsLogInPage, fetchAnswer, inTime, makeHeaders, withQuery, type Method } from './http';

const TIME_OUT = 10000;

/** Why a service refuses: `message` is a code, or a JSON text about a locked account. */
type Refusal = { error?: { message?: string } };

/** What every request gives; none throws. Without an answer there is a `failure` in place of `status` and `data`. */
export type Reply<Data = unknown> =
  | { ok: true; status: number; data: Data }
  | { ok: false; status?: number; data?: Refusal; failure?: unknown };

/** What a service has answered. A refusal becomes an error that `tellFailure` has words for. */
export const needData = <Data>(reply: Reply<Data>): Data => {
  if (reply.ok) return reply.data;
  throw reply.failure ?? new Error(reply.data?.error?.message ?? 'The service has refused');
};

export type Content = {
  params?: object;
  data?: unknown;
  /** In place of the client's own header; the empty text sends none. */
  authorization?: string;
  /** For the renewal itself, which a refusal of its old token must not start again. */
  isRenewal?: boolean;
  /** Lets the caller abort the request. */
  controller?: AbortController;
  /** Milliseconds, for an answer that may take longer than others. */
  timeout?: number;
};

/**
 * A path whose inserted ids stay one segment each, whatever a push message or a link put into them. There is
 * no path for an id that would lead to another one.
 */
export const path = (texts: TemplateStringsArray, ...ids: string[]) =>
  ids.some((id) => !id || id === '.' || id === '..')
    ? undefined
    : String.raw({ raw: texts }, ...ids.map(encodeURIComponent));

/** A body that is no JSON holds nothing for us: services say "OK" too. */
const readBody = (text: string): unknown => {
  try {
    return withoutDirectionMarks(JSON.parse(text));
  } catch {
    return undefined;
  }
};

const readCode = ({ data }: { data: unknown }) => readRecord<Refusal>(data).error?.message;

export const createClient = (baseURL: string) => {
  /** What all requests share; `authorization` is the signed-in user's. */
  const api = { baseURL, timeout: TIME_OUT, authorization: '' };

  const request = (method: Method, url: string, content: Content, authorization: string) =>
    inTime(
      async (signal) => {
        const response = await fetchAnswer(withQuery(baseURL + url, content.params), {
          method,
          signal,
          headers: makeHeaders(authorization),
          body: content.data === undefined ? undefined : JSON.stringify(content.data),
        });
        if (checkIsLogInPage(response)) throw new LineFailure();
        return { status: response.status, data: readBody(await response.text()) };
      },
      content.timeout ?? api.timeout,
      content.controller,
    );

  /** For requests whose answer holds nothing to read. */
  const send = async (method: Method, url: string | undefined, content: Content = {}): Promise<Reply> => {
    if (!url) return { ok: false };
    const sendAs = (authorization: string) => request(method, url, content, authorization);
    const authorization = content.authorization ?? api.authorization;
    try {
      const { status, data } = content.isRenewal
        ? await sendAs(authorization)
        : await withRenewal(authorization, sendAs, readCode);
      return status >= 200 && status < 300
        ? { ok: true, status, data }
        : { ok: false, status, data: data as Refusal };
    } catch (failure) {
      return { ok: false, failure };
    }
  };

  /** For requests whose caller goes on with what the service answers: without it they have failed. */
  const ask = async <Data>(...given: Parameters<typeof send>): Promise<Reply<Data>> => {
    const reply = await send(...given);
    return reply.ok && reply.data === undefined
      ? { ok: false, status: reply.status }
      : (reply as Reply<Data>);
  };

  return { api, send, ask };
};
