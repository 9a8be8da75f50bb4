type Identified = { id?: unknown; conversationCode?: unknown; userId?: unknown };

/** False for the entry of a record that is gone: it counts in its list, and is not shown. */
export const checkIsThere = (entry: { isGone?: boolean }) => !entry.isGone;

/** The key of a row of a list. */
export const KeyExtractor = (item: Identified, index: number): string =>
  String(item.id ?? item.conversationCode ?? item.userId ?? index);

export const KeyExtractorByListId = (item: { listId?: string | number }, index: number): string =>
  String(item.listId || index);
