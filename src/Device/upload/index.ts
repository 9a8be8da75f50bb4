import { randomUUID } from 'expo-crypto';
import { File, FileMode, Paths } from 'expo-file-system';

import { finishInBackground } from '../finishInBackground';
import { afterInteractions } from '../lifecycle/schedule';
import { network } from '../network';
import { DEFAULT_TIMEOUT_MS, NO_ANSWER, toAnswer } from './answer';
import { UPLOAD_BODY } from './bodyName';
import { bodyEnd, partHead } from './multipart';
import type { Upload, UploadPart } from './types';

const CHUNK_BYTES = 1024 * 1024;

const LONGEST_TURN_MS = 50;

/** Lets others run in between. No timer does that: Android stops them all while another app is in front. */
const nextTurn = () => new Promise<void>((resolve) => void afterInteractions(resolve, LONGEST_TURN_MS));

/**
 * Writes the whole request body to the disk, piece by piece. The system sends it from there: a form of the
 * platform's own would hold all files in memory, and a video of some hundred megabytes ends the app.
 */
async function writeBody(body: File, boundary: string, parts: UploadPart[], signal: AbortSignal) {
  const text = new TextEncoder();
  body.create();
  const target = body.open(FileMode.WriteOnly);
  try {
    for (const part of parts) {
      target.writeBytes(text.encode(partHead(boundary, part)));
      const source = new File(part.uri).open(FileMode.ReadOnly);
      try {
        for (let chunk = source.readBytes(CHUNK_BYTES); chunk.length; chunk = source.readBytes(CHUNK_BYTES)) {
          target.writeBytes(chunk);
          await nextTurn();
          if (signal.aborted) return;
        }
      } finally {
        source.close();
      }
      target.writeBytes(text.encode('\r\n'));
    }
    target.writeBytes(text.encode(bodyEnd(boundary)));
  } finally {
    target.close();
  }
}

async function hasLine() {
  let stop = () => {};
  const isConnected = await new Promise<boolean>((tell) => {
    stop = network.onChange((state) => tell(state.isConnected));
  });
  stop();
  return isConnected;
}

const send: Upload = async ({ url, headers, parts, timeoutMs, onProgress, signal }) => {
  const ending = new AbortController();
  const abort = () => ending.abort();
  const timer = setTimeout(abort, timeoutMs ?? DEFAULT_TIMEOUT_MS);
  if (signal?.aborted) abort();
  signal?.addEventListener('abort', abort);

  const boundary = randomUUID();
  const body = new File(Paths.cache, UPLOAD_BODY + boundary);
  try {
    await writeBody(body, boundary, parts, ending.signal);
    // Without a line an iPhone would not fail: it waits for one until the whole time is over.
    if (!(await hasLine()) || ending.signal.aborted) return NO_ANSWER;
    const sending = body.upload(url, {
      headers: { ...headers, 'Content-Type': `multipart/form-data; boundary=${boundary}` },
      onProgress: ({ bytesSent, totalBytes }) => onProgress?.(bytesSent, totalBytes),
      signal: ending.signal,
    });
    return await sending.then(
      (answer) => toAnswer(answer.status, answer.body),
      () => NO_ANSWER,
    );
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', abort);
    if (body.exists) body.delete();
  }
};

export const upload: Upload = (request) => finishInBackground(() => send(request));
