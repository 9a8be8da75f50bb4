import type { UploadAnswer } from './types';

export const DEFAULT_TIMEOUT_MS = 3_600_000;

export const NO_ANSWER: UploadAnswer = { ok: false, status: 0, json: () => null };

export const toAnswer = (status: number, body: string): UploadAnswer => ({
  ok: status >= 200 && status < 300,
  status,
  json() {
    try {
      return JSON.parse(body) as unknown;
    } catch {
      return null;
    }
  },
});
