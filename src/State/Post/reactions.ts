import type { EMOTICON_TYPE } from '@/Config/emoticons';
import { filterV2 } from '@/Utils/lists';

export type ReactionCount = { emoticonType: EMOTICON_TYPE; count: number };

const byCount = (counts?: readonly ReactionCount[] | null) =>
  filterV2(counts, ({ count }) => count > 0).sort((a, b) => b.count - a.count);

/** The two leading reactions. */
export const formatReactions = (counts?: readonly ReactionCount[] | null) => byCount(counts).slice(0, 2);

type Change = {
  emoticonStatistics?: readonly ReactionCount[] | null;
  previousEmoticonType?: EMOTICON_TYPE | null;
  nextEmoticonType?: EMOTICON_TYPE | null;
};

/** The counts after a user's reaction went from one kind to another, or came, or was taken back. */
export const getNewEmoticonStatistics = ({
  emoticonStatistics,
  previousEmoticonType: previous,
  nextEmoticonType: next,
}: Change): ReactionCount[] => {
  const counts = emoticonStatistics ?? [];
  const isNew = next && !counts.some(({ emoticonType }) => emoticonType === next);
  const all = isNew ? [...counts, { emoticonType: next, count: 0 }] : counts;
  return byCount(
    all.map(({ emoticonType, count }) => ({
      emoticonType,
      count: count + Number(emoticonType === next) - Number(emoticonType === previous),
    })),
  );
};
