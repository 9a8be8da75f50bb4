import type { PlaceKind, VerifyStatus } from '../generated.ts';
import { Refusal } from '../refusal.ts';
import type { Context } from '../world.ts';
import { targetOf, type PlaceLink, type PlaceRow } from './data.ts';

type Reviewed = { creatorId: number; verifyStatus: VerifyStatus; blockedAt?: string; accepted?: object };

/** Whether a contribution was ever accepted: a refused or waiting change leaves it as it was. */
export const isAccepted = ({ verifyStatus }: Pick<Reviewed, 'verifyStatus'>) =>
  verifyStatus !== 'REQUESTED' && verifyStatus !== 'REJECTED';

/** Goods or a voucher as the viewer may see them: what is locked or waits for approval is its creator's alone. */
export function seenBy<Row extends Reviewed>({ viewer }: Context, row: Row): Row | undefined {
  if (row.creatorId === viewer?.id) return row;
  if (row.blockedAt || !isAccepted(row)) return undefined;
  return { ...row, ...row.accepted, verifyStatus: 'ACCEPTED', reason: undefined, reasonKey: undefined };
}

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
export function visiblePlace(context: Context, record: PlaceLink) {
  const target = targetOf(record);
  const place = target && context.world.places[target.kind].get(target.id);
  return place && canSeePlace(context, place) ? place : undefined;
}
