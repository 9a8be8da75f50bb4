import type { EMOTICON_TYPE } from '@/Config/emoticons';

/** The reactions that the server has not answered yet, by what they were given to. Never stored. */
export type OpenReactions = Record<string, { waiting: number; accepted?: EMOTICON_TYPE }>;

/** To be called with the reaction shown so far, before the new one is shown. */
export const noteReaction = (open: OpenReactions, id: number | string, shown?: EMOTICON_TYPE) => {
  const entry = (open[id] ??= { waiting: 0, accepted: shown });
  entry.waiting += 1;
};

export const acceptReaction = (open: OpenReactions, id: number | string, given?: EMOTICON_TYPE) => {
  const entry = open[id];
  if (!entry) return;
  entry.accepted = given;
  entry.waiting -= 1;
  if (entry.waiting === 0) delete open[id];
};

/**
 * Gives the reaction that the server holds, to be shown again: `emoticonType` is missing where there was
 * none. While a newer reaction is still on its way there is nothing to take back.
 */
export const refuseReaction = (
  open: OpenReactions,
  id: number | string,
): { emoticonType?: EMOTICON_TYPE } | undefined => {
  const entry = open[id];
  if (!entry) return undefined;
  entry.waiting -= 1;
  if (entry.waiting > 0) return undefined;
  delete open[id];
  return { emoticonType: entry.accepted };
};
