type Identified = { id?: unknown; conversationCode?: unknown; userId?: unknown };

/** The key of a row of a list. */
export const KeyExtractor = (item: Identified, index: number): string =>
  String(item.id ?? item.conversationCode ?? item.userId ?? index);

export const KeyExtractorByListId = (item: { listId?: string | number }, index: number): string =>
  String(item.listId || index);
