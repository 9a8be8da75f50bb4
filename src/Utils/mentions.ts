import { lookup } from '@/Config/lookup';
import { toId } from './toId';

/**
 * "@[Name](userId:12)" for a user, "&[Name](whereId:7)" for a place: the type and the id are captured. No two
 * repeats that take the same letters stand side by side: a crafted text would freeze the screen.
 */
const MENTION = /[&@]\[[^[\]]*\]\(\s*([a-z]+)\s*:\s*([0-9]+)\s*\)/gi;

/** The ids of all mentions by their type: `{userId: {12: true}, whereId: {7: true}}`. */
export const getJsonMentionedObjectId = (text?: string | null): Record<string, Record<string, true>> => {
  const idsByType = new Map<string, Map<string, true>>();
  for (const [, type, id] of (text ?? '').matchAll(MENTION)) {
    idsByType.set(type, (idsByType.get(type) ?? new Map()).set(id, true));
  }
  const idTables = [...idsByType].map(([type, ids]) => [type, Object.fromEntries(ids)]);
  return lookup<Record<string, true>>(Object.fromEntries(idTables)) as Record<string, Record<string, true>>;
};

/** What a press on a text with a mention opens; type "other" and value -1 when there is nothing to open. */
export const getFirstMentionedObject = (text?: string | null): { type: string; value: number } => {
  const [mention] = String(text ?? '').matchAll(MENTION);
  const value = toId(mention?.[2]);
  return value ? { type: mention[1], value } : { type: 'other', value: -1 };
};
