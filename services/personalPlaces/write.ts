import { signedIn } from '../accounts/sessions.ts';
import { readLocation, readMedia, readName, type PlaceInput } from '../contributions/input.ts';
import { Refusal } from '../refusal.ts';
import type { Context } from '../world.ts';

/** Somebody else's is as good as not there. */
function needOwn(context: Context, id: number) {
  const viewer = signedIn(context);
  const place = context.world.personalPlaces.need(id);
  if (place.userId !== viewer.id) throw new Refusal('OBJECT_NOT_FOUND');
  return place;
}

export function createPersonalPlace(
  { world }: Context,
  userId: number,
  input: PlaceInput & { name: string },
) {
  const createdAt = new Date().toISOString();
  return world.personalPlaces.add({
    userId,
    name: input.name,
    ...readName(input),
    description: input.description ?? '',
    createdAt,
    updatedAt: createdAt,
    mediaIds: [],
    ...readMedia(world, input, userId),
    location: world.locations.add({ userId, ...readLocation(world, input) }),
  });
}

export function updatePersonalPlace(context: Context, id: number, input: PlaceInput) {
  const { world } = context;
  const place = needOwn(context, id);
  const { userId, mediaIds, location, description } = place;
  const changes = {
    ...readName(input),
    ...readMedia(world, input, userId, mediaIds),
    description: input.description === undefined ? description : (input.description ?? ''),
    updatedAt: new Date().toISOString(),
  };
  Object.assign(location, readLocation(world, input, location));
  return Object.assign(place, changes);
}

export const deletePersonalPlace = (context: Context, id: number) =>
  context.world.personalPlaces.delete(needOwn(context, id).id);
