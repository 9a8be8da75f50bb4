import { DEFAULT_TIMEOUT_MS, NO_ANSWER, toAnswer } from './answer';
import type { Upload, UploadPart } from './types';

async function toForm(parts: UploadPart[]): Promise<FormData> {
  const form = new FormData();
  for (const { name, filename, type, uri } of parts) {
    const file = await (await fetch(uri)).blob();
    form.append(name, new Blob([file], { type }), filename);
  }
  return form;
}

export const upload: Upload = async ({ url, headers = {}, parts, timeoutMs, onProgress, signal }) => {
  const form = await toForm(parts);
  // Reading the files takes time, in which the user may have cancelled.
  if (signal?.aborted) return NO_ANSWER;

  return new Promise((resolve) => {
    const request = new XMLHttpRequest();
    const abort = () => request.abort();
    request.open('POST', url);
    request.timeout = timeoutMs ?? DEFAULT_TIMEOUT_MS;
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.upload.onprogress = ({ loaded, total }) => onProgress?.(loaded, total);
    request.onload = () => resolve(toAnswer(request.status, request.responseText));
    request.onerror = request.ontimeout = request.onabort = () => resolve(NO_ANSWER);
    request.onloadend = () => signal?.removeEventListener('abort', abort);
    signal?.addEventListener('abort', abort);
    request.send(form);
  });
};
