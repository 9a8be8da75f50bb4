/*
 * Serves the /dev routes, which read or steer the running world. A push posted here is emitted on
 * world.events, where each open stream picks it up and decides whether its device should get it.
 * The other routes show mails and sample pictures, or set obstacles, habits and token expiry.
 */
import type { Express, Response } from 'express';
import { STILLS } from '../media/data.ts';
import { text } from '../text.ts';
import type { Push, World } from '../world.ts';

/**
 * Every video is reported with this length, whatever its file holds; photos get 0.
 */
const CLIP_MS = 4000;

const ALBUMS: Record<string, string> = {
  places: 'Du lịch',
  streets: 'Du lịch',
  dishes: 'Món ngon',
  people: 'Bạn bè',
  videos: 'Video',
};

/** The drawn pictures as the content of a phone's photo library. */
const libraryOf = ({ samples, address }: World) =>
  samples.flatMap(({ file, group, width, height }) => {
    // A group without an album here yields an empty list, which flatMap drops from the library.
    const album = ALBUMS[group];
    const isVideo = file.endsWith('.mp4');
    const still = STILLS[file];
    return album
      ? {
          url: `${address}/media-store/${file}`,
          type: isVideo ? 'video' : 'photo',
          posterUri: still && `${address}/media-store/${still}`,
          width,
          height,
          durationMs: isVideo ? CLIP_MS : 0,
          album,
        }
      : [];
  });

/** Sends a device what is meant for it, for as long as it listens. */
function streamPushes(world: World, deviceToken: string, response: Response) {
  // Flushing sends the headers at once, so the client's stream opens before there is a first push.
  response.set({ 'content-type': 'text/event-stream', 'cache-control': 'no-store' }).flushHeaders();
  const send = ({ to, notification, data = {} }: Push) => {
    // Looked up again for each push, so signing in or out while the stream is open takes effect.
    const owners = [...world.sessions.values()].filter((session) => session.deviceToken === deviceToken);
    // Without "to" every listener gets it. With to: [7], a device whose only session belongs to
    // user 9 gets nothing.
    if (to && !owners.some(({ userId }) => to.includes(userId))) return;
    response.write(`data: ${JSON.stringify({ notification, data })}\n\n`);
  };
  world.events.on('push', send);
  // Needs the same function that was registered; otherwise the listener would outlive its
  // connection.
  response.on('close', () => world.events.off('push', send));
}

/** What developers and the browser's stand-ins for a phone use; no real server has these. */
function routes(app: Express, world: World) {
  app.get('/dev/mails', (_, response) => void response.json(world.mails));
  app.get('/dev/library', (_, response) => void response.json(libraryOf(world)));
  app.get('/dev/push', ({ query }, response) => {
    streamPushes(world, text(query.deviceToken), response);
  });
  app.post('/dev/push', ({ body }, response) => {
    world.events.emit('push', body);
    response.json({});
  });
  app.post('/dev/obstruct', ({ body: { name, ...obstacle } }, response) => {
    world.obstruct(String(name), obstacle);
    response.json({});
  });
  // Merges into the current habits and answers with all of them, so an empty object just reads
  // them.
  app.post('/dev/habits', ({ body }, response) => {
    response.json(Object.assign(world.habits, body));
  });
  app.post('/dev/expire-tokens', (_, response) => {
    world.expireTokens();
    response.json({});
  });
}

export const dev = { routes };
