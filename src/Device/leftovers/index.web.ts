import { dev } from '../dev';
import type { Leftovers } from './types';

/** A page has no files of its own; what the browser keeps belongs to it. */
export const leftovers: Leftovers = {
  removeMedia: async () => dev.record('leftovers', 'removeMedia'),
  removeUploads: () => dev.record('leftovers', 'removeUploads'),
};
