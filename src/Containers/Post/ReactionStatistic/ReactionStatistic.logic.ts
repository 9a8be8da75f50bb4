import { useEffect, useState } from 'react';

import type { EMOTICON_TYPE } from '@/Config/emoticons';

import type { Props, StatisticParams } from '.';

export type ReactionTab = Pick<StatisticParams, 'postId' | 'commentId' | 'childCommentId'> & {
  key: string;
  /** Without it the tab is for all kinds. */
  emoticonId?: EMOTICON_TYPE;
  emotionTotal: number;
};

/** One tab for each kind that somebody gave, and one for all where there are several. */
export const getTabs = ({ statisticReaction = [], ...subject }: StatisticParams): ReactionTab[] => {
  const { postId, commentId, childCommentId } = subject;
  const target = { postId, commentId, childCommentId };
  const tabs = statisticReaction.map(({ emoticonType, count = 0 }) => ({
    ...target,
    key: emoticonType,
    emoticonId: emoticonType,
    emotionTotal: count,
  }));
  if (tabs.length < 2) return tabs;
  const emotionTotal = tabs.reduce((total, tab) => total + tab.emotionTotal, 0);
  return [{ ...target, key: 'all', emotionTotal }, ...tabs];
};

export const useReactionStatisticLogic = ({ route, clearDataReaction }: Props) => {
  const [index, setIndex] = useState(0);
  // The tabs stay as they were when the sheet opened: a follow or a reaction meanwhile moves nothing.
  const [routes] = useState(() => getTabs(route.params ?? {}));
  useEffect(() => () => clearDataReaction(), [clearDataReaction]);
  return { index, setIndex, routes };
};
