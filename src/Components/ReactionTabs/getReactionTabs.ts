type Count = { emoticonId: string; count?: number };

export type ReactionTab = {
  key: string;
  /** Without it the tab is for all kinds. */
  emoticonId?: string;
  emotionTotal: number;
};

/** One tab for each kind that somebody gave, and one for all where there are several. */
export const getReactionTabs = (statistic: readonly Count[] = []): ReactionTab[] => {
  const tabs = statistic.map(({ emoticonId, count = 0 }) => ({
    key: emoticonId,
    emoticonId,
    emotionTotal: count,
  }));
  if (tabs.length < 2) return tabs;
  return [{ key: 'all', emotionTotal: tabs.reduce((total, tab) => total + tab.emotionTotal, 0) }, ...tabs];
};
