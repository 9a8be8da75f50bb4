/*
 * Creates, changes and deletes contributed places. needOwn looks a place up and checks its owner
 * before updatePlace or deletePlace touches it, while PERSONAL_LOCATION goes to functions of its
 * own. Acceptance decides the rest: an accepted place keeps its content and gets a row in
 * placeChanges, any other is altered or removed directly. An update replaces the row that waited
 * before, so changes don't pile up.
 */
import { PEOPLE } from '../accounts/samples.ts';
import { signedIn } from '../accounts/sessions.ts';
import type { CreateLocationRequest, PlaceKind, Resolvers } from '../generated.ts';
import { createPersonalPlace, deletePersonalPlace, updatePersonalPlace } from '../personalPlaces/write.ts';
import { isAbout, targetOf, type PlaceRow } from '../places/data.ts';
import { isAccepted, isOwnPlace } from '../places/visible.ts';
import { Refusal } from '../refusal.ts';
import type { Context } from '../world.ts';
import { changeOf } from './data.ts';
import { readLocation, readMedia, readName, readPlace, type PlaceInput } from './input.ts';

/** A place as the answer carries it: under its kind. */
const show = (place: PlaceRow) => ({ [place.kind.toLowerCase()]: place });

function createPlace({ world }: Context, userId: number, kind: PlaceKind, input: CreateLocationRequest) {
  // All readers run before locations.add, so a refusal leaves no location without a place. The
  // defaults come first for the spreads to override, and the trimmed name replaces the raw one.
  return world.places[kind].add({
    kind,
    description: '',
    createdAt: new Date().toISOString(),
    mediaIds: [],
    verifyStatus: 'REQUESTED',
    ...readPlace(input),
    ...readMedia(world, input, userId),
    name: input.name,
    ...readName(input),
    location: world.locations.add({ userId, ...readLocation(world, input) }),
  });
}

function needOwn(context: Context, kind: PlaceKind, id: number) {
  signedIn(context);
  const place = context.world.places[kind].need(id);
  if (!isOwnPlace(context, place)) throw new Refusal('PERMISSION_DENIED');
  return place;
}

/** A place that was accepted stays as it is until its change is; any other changes at once. */
function updatePlace({ world }: Context, place: PlaceRow, input: PlaceInput) {
  const pending = changeOf(world, place);
  // A second edit builds on the waiting one: if that changed the phone and this sends a website,
  // wanted holds both.
  const { location, ...known } = pending?.wanted ?? place;
  // Pictures of the place and of its waiting version both count as known, so one that the waiting
  // change dropped can come back.
  const media = [...place.mediaIds, ...known.mediaIds];
  // Nothing is written until this is complete; a refusal leaves the place and its waiting change
  // as they were.
  const wanted: PlaceRow = {
    ...known,
    ...readPlace(input),
    ...readMedia(world, input, location.userId!, media),
    ...readName(input),
    location: { ...location, ...readLocation(world, input, location) },
  };
  if (!isAccepted(place)) {
    const review = { verifyStatus: 'REQUESTED', reason: undefined, reasonKey: undefined } as const;
    // The location is filled in rather than replaced, so whoever holds that object sees the new
    // values.
    Object.assign(place, wanted, review, { location: Object.assign(place.location, wanted.location) });
    return;
  }
  if (pending) world.placeChanges.delete(pending.id);
  Object.assign(place, { verifyStatus: 'ACCEPTED', reason: undefined, reasonKey: undefined });
  const createdAt = new Date().toISOString();
  world.placeChanges.add({ kind: place.kind, placeId: place.id, createdAt, wanted });
}

/** An accepted place stays for everybody and passes to the administration; any other is gone. */
function deletePlace({ world }: Context, place: PlaceRow) {
  // The change goes in both cases, or it would wait for a place that has changed hands or is gone.
  const change = changeOf(world, place);
  if (change) world.placeChanges.delete(change.id);
  if (isAccepted(place)) {
    place.location.userId = PEOPLE.official;
    return { adminProfile: world.accounts.need(PEOPLE.official) };
  }
  for (const marks of [world.bookmarks, world.visits])
    for (const row of marks.all()) if (isAbout(row, place)) marks.delete(row.id);
  world.places[place.kind].delete(place.id);
  return {};
}

export const contributionResolvers: Resolvers = {
  Mutation: {
    createLocations(_, { input }, context) {
      const { id } = signedIn(context);
      const type = input.checkInLocationType;
      if (type === 'PERSONAL_LOCATION') return { personalLocation: createPersonalPlace(context, id, input) };
      return show(createPlace(context, id, type, input));
    },
    updateLocationCheckIn(_, { id, input }, context) {
      const type = input.checkInLocationType;
      if (type === 'PERSONAL_LOCATION') return { personalLocation: updatePersonalPlace(context, id, input) };
      const place = needOwn(context, type, id);
      // Both ids must name the same place, or the input was meant for another one.
      if (place.location.id !== input.locationId) throw new Refusal('OBJECT_NOT_FOUND');
      updatePlace(context, place, input);
      return show(place);
    },
    deleteLocationWithType(_, { input }, context) {
      // Exactly one id may be given; none or two are refused before anything is deleted.
      if (Object.values(input).filter((id) => id != null).length !== 1) throw new Refusal('BAD_REQUEST');
      const target = targetOf(input);
      if (target) return deletePlace(context, needOwn(context, target.kind, target.id));
      // With no target found, the single id is taken to be that of a personal place.
      deletePersonalPlace(context, input.personalLocationId!);
      return {};
    },
  },
};
