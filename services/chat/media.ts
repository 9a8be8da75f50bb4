import { Refusal } from '../refusal.ts';
import type { World } from '../world.ts';

/** The uploaded file or sample at an address that this service has given out; any other one is refused. */
export function findMedia(world: World, address: string) {
  const [, name] = /\/media-store\/(?:\w+\/)?([^/?#]+)$/.exec(address) ?? [];
  const found = address.startsWith(world.address) && world.media.find(({ file }) => file === name);
  if (!found) throw new Refusal('OBJECT_NOT_FOUND');
  return found;
}
