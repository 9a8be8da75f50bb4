/*
 * Takes multipart uploads from a signed-in viewer, saves each file in the world's folder and
 * answers with the media rows. A request is checked for size before its body is read, then its
 * parts are stored one after another. Problems with the upload are told in the body as a message.
 */
import { writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { Readable } from 'node:stream';
import { Router, type Request as ExpressRequest } from 'express';
import sharp from 'sharp';
import { needViewer } from '../accounts/sessions.ts';
import { text } from '../text.ts';
import type { World } from '../world.ts';
import { showMedia } from './data.ts';
import { VIDEO_STILL } from './store.ts';

const ENDINGS: Record<string, string> = {
  'image/jpeg': 'jpg',
  'image/png': 'png',
  'image/webp': 'webp',
  'image/gif': 'gif',
  'image/heic': 'heic',
  'video/mp4': 'mp4',
  'video/quicktime': 'mov',
  'video/webm': 'webm',
};

/** The parts are read into memory. */
const MAX_BYTES = 200 * 1024 * 1024;

/** Node's own reader of multipart bodies keeps the order of the parts. */
async function readParts(request: ExpressRequest) {
  // formData() exists on the web Request, so the Express stream is wrapped in one. The address is
  // only a form to fill and nothing is sent to it. The content type must be passed on because it
  // holds the boundary between the parts, and Node demands duplex for a streamed body.
  const body = new Request('http://localhost', {
    method: 'POST',
    headers: { 'content-type': request.get('content-type') ?? '' },
    body: Readable.toWeb(request) as ReadableStream,
    duplex: 'half',
  } as RequestInit);
  const form = await body.formData();
  return [...form.values()].filter((part) => typeof part !== 'string');
}

/**
 * The colour is a fixed grey here, not measured from the picture.
 */
async function measure(bytes: Buffer) {
  // Turned pictures are shown upright, so their sides change places.
  const { autoOrient } = await sharp(bytes).metadata();
  return { ...autoOrient, color: '#8fa3ad' };
}

async function store(world: World, part: File, owner: { userId: number; quality?: string }) {
  const ending = ENDINGS[part.type];
  // Thrown before a row is added, so a type that is not listed leaves nothing behind.
  if (!ending) throw new Error('INVALID_MINETYPE');
  const bytes = Buffer.from(await part.arrayBuffer());
  const isVideo = part.type.startsWith('video/');
  const size = isVideo
    ? { width: 540, height: 960, color: '#000000', still: VIDEO_STILL }
    : await measure(bytes);
  // The file name needs the row's id, so the row is added with an empty name first: a PNG with id
  // 57 then becomes "upload-57.png".
  const row = world.media.add({ file: '', type: isVideo ? 'VIDEO' : 'IMAGE', ...owner, ...size });
  row.file = `upload-${row.id}.${ending}`;
  await writeFile(join(world.folder, row.file), bytes);
  return showMedia(world, row);
}

/** Answers a list in the order of the parts, or `{message}`, both with status 200. */
export function uploadRoutes(world: World) {
  const routes = Router();
  routes.post(['/', '/avatar', '/message'], async (request, response) => {
    const viewer = needViewer(world, request);
    // A request that does not state its length counts as infinitely long and is refused unread.
    const isTooLarge = Number(request.get('content-length') ?? Infinity) > MAX_BYTES;
    const parts = isTooLarge ? [] : await readParts(request);
    // A file name such as "refuse-me.jpg" brings about the same answer as one that is too large.
    if (isTooLarge || parts.some(({ name }) => name.startsWith('refuse'))) {
      response.json({ message: 'FILE_TOO_LARGE' });
      return;
    }
    const quality = text(request.query.media_quality) || undefined;
    const answer = [];
    try {
      // Awaited one by one, so that ids and answers follow the order of the parts.
      for (const part of parts) answer.push(await store(world, part, { userId: viewer.id, quality }));
    } catch {
      response.json({ message: 'INVALID_MINETYPE' });
      return;
    }
    response.json(answer);
  });
  return routes;
}
