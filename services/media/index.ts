/*
 * Bundles the media side of the services: its seed, and the routes that take uploads in and serve
 * files out.
 */
import type { Express } from 'express';
import type { World } from '../world.ts';
import { seedMedia } from './data.ts';
import { mediaStore } from './store.ts';
import { uploadRoutes } from './upload.ts';

export const media = {
  seed: seedMedia,
  routes(app: Express, world: World) {
    app.use('/media-contents/upload', uploadRoutes(world));
    app.use('/media-store', mediaStore(world));
  },
};
