type Identified = { id?: unknown; conversationCode?: unknown; userId?: unknown; locationType?: unknown };

/** False for the entry of a record that is gone: it counts in its list, and is not shown. */
export const checkIsThere = (entry: { isGone?: boolean }) => !entry.isGone;

/** The key of a row of a list. Each kind of place has ids of its own, and a list may hold several kinds. */
export const KeyExtractor = (item: Identified, index: number): string =>
  `${item.locationType ?? ''}${item.id ?? item.conversationCode ?? item.userId ?? index}`;

export const KeyExtractorByListId = (item: { listId?: string | number }, index: number): string =>
  String(item.listId || index);
