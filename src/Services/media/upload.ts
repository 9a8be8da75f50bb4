import { MEDIA_CONTENTS_IP, TIMEOUT_UPLOAD_FILE } from '@/Config/endpoints';
import { files } from '@/Device/files';
import { upload } from '@/Device/upload';
import type { UploadAnswer, UploadRequest } from '@/Device/upload/types';
import { noteActor } from '@/Utils/currentUser';
import type { MediaItem } from '@/Utils/mediaItem';
import { getFormatToken } from '@/Utils/tokens';

import { session } from '../session';
import { withRenewal } from '../withRenewal';
import { prepareParts } from './parts';

/** A file as the media service has stored it. */
export type UploadedMedia = {
  id: number;
  url: string;
  urlBlur: string;
  urlOptimize: string;
  urlTiny?: string;
  urlBackground?: string;
  resourceType: string;
};

type UploadFailure = { message: string };

type UploadResponse = {
  ok: boolean;
  /** 0 when no answer came. */
  status: number;
  /** The stored files in the order in which they were given, or why there are none. */
  json: () => UploadedMedia[] | UploadFailure;
};

type UploadMediaRequest = {
  url?: string;
  medias: readonly MediaItem[];
  /** Off for chat attachments, which go out in full size. */
  isCompress?: boolean;
  /** Gets the fraction that has been sent. */
  onProgress?: (fraction: number) => void;
};

const readMessage = (body: unknown) => {
  const { message, error } = (body ?? {}) as { message?: unknown; error?: { message?: unknown } };
  const text = message ?? error?.message;
  return typeof text === 'string' && text ? text : undefined;
};

const readCode = (answer: UploadAnswer) => readMessage(answer.json());

const sendWithSession = (request: UploadRequest) =>
  withRenewal(
    getFormatToken(),
    (authorization) =>
      upload({
        ...request,
        headers: { Accept: 'application/json', ...(authorization && { Authorization: authorization }) },
      }),
    readCode,
  );

/** A proxy's error page or an empty body is a failure too: every failure gets a message. */
const toResponse = (answer: UploadAnswer): UploadResponse => {
  const body = answer.json();
  if (answer.ok && Array.isArray(body)) {
    return { ok: true, status: answer.status, json: () => body as UploadedMedia[] };
  }
  const message = readCode(answer) ?? `UPLOAD_FAILED_${answer.status}`;
  return { ok: false, status: answer.status, json: () => ({ message }) };
};

/**
 * Sends all pictures and videos in one request. Fails when a file cannot be prepared; what the service
 * answers, or that it does not, is told by the response.
 */
export const uploadMedia = async ({
  url = MEDIA_CONTENTS_IP,
  medias,
  isCompress = true,
  onProgress,
}: UploadMediaRequest): Promise<UploadResponse> => {
  const temporaryFiles: string[] = [];
  const checkActor = noteActor();
  const signal = session.getSignal();
  try {
    const parts = await prepareParts(medias, isCompress, (uri) => temporaryFiles.push(uri));
    checkActor();
    const quality = parts[0]?.mediaQuality;
    const answer = await sendWithSession({
      url: `${url}?${quality ? `media_quality=${encodeURIComponent(quality)}` : ''}`,
      parts: parts.map(({ name, filename, type, uri }) => ({ name, filename, type, uri })),
      timeoutMs: TIMEOUT_UPLOAD_FILE,
      signal,
      onProgress: (sent, total) => {
        if (total > 0) onProgress?.(sent / total);
      },
    });
    return toResponse(answer);
  } finally {
    await Promise.allSettled(temporaryFiles.map((uri) => files.remove(uri)));
  }
};
