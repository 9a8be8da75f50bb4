import {
  AUTH_SERVICE,
  END_POINT,
  MEDIA_CONTENTS_IP,
  MESSAGES_IP,
  TIME_OUT_REQUEST,
} from '@/Config/endpoints';
import { readRecord } from '@/Utils/json';
import { getFormatToken } from '@/Utils/tokens';
import { withRenewal } from '../withRenewal';
import { fetchAnswer, inTime, makeHeaders } from './http';

type Options = Omit<RequestInit, 'signal' | 'headers'> & {
  headers?: Record<string, string>;
  timeout?: number;
  /** Lets the caller abort the request. */
  controller?: AbortController;
};

type Refusal = { error?: { message?: string } };

const OWN_SERVICES = [AUTH_SERVICE, MESSAGES_IP, MEDIA_CONTENTS_IP, END_POINT];

/** The user's token is for our own services only. */
const isOwnService = (url: string) =>
  OWN_SERVICES.some((base) => url.startsWith(base) && ['', '/', '?'].includes(url.charAt(base.length)));

/** The caller still reads the body itself. */
const readCode = async (response: Response) =>
  response.ok ? undefined : readRecord<Refusal>(await response.clone().text()).error?.message;

export const isRequestSuccess = (status: number | string) => Number(status) >= 200 && Number(status) <= 299;

/** Throws the response itself when its status tells a failure. Reading the body is not timed. */
export const customFetch = async (
  url: string,
  { timeout = TIME_OUT_REQUEST, controller, headers, ...options }: Options = {},
) => {
  const send = (signal: AbortSignal) =>
    withRenewal(
      isOwnService(url) ? getFormatToken() : '',
      (authorization) =>
        fetchAnswer(url, { ...options, signal, headers: makeHeaders(authorization, headers) }),
      readCode,
    );
  const response = await inTime(send, timeout, controller);
  if (!isRequestSuccess(response.status)) throw response;
  return response;
};
