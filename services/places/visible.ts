import type { PlaceKind } from '../generated.ts';
import { Refusal } from '../refusal.ts';
import type { Context } from '../world.ts';
import { targetOf, type PlaceIds, type PlaceRow } from './data.ts';

/** Whether a place, or goods, were ever accepted: a refused or waiting change leaves them as they were. */
export const isAccepted = ({ verifyStatus }: Pick<PlaceRow, 'verifyStatus'>) =>
  verifyStatus !== 'REQUESTED' && verifyStatus !== 'REJECTED';

export const isOwnPlace = ({ viewer }: Context, { location }: PlaceRow) =>
  !!viewer && location.userId === viewer.id;

/** The one rule for who sees a place: everybody once it is accepted, before that only its contributor. */
export const canSeePlace = (context: Context, place: PlaceRow) =>
  isAccepted(place) || isOwnPlace(context, place);

/** A place that the viewer may see. */
export function needPlace(context: Context, kind: PlaceKind, id: number) {
  const place = context.world.places[kind].need(id);
  if (!canSeePlace(context, place)) throw new Refusal('OBJECT_NOT_FOUND');
  return place;
}

/** The place that a record points to, if the viewer may see it. */
export function visiblePlace(context: Context, record: PlaceIds) {
  const target = targetOf(record);
  const place = target && context.world.places[target.kind].get(target.id);
  return place && canSeePlace(context, place) ? place : undefined;
}
