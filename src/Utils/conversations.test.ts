/*
 * Pins down the order and merging of the conversation list, and the lookup of translations. Plain
 * records from one small builder go straight into the functions, with no store or mock between.
 */
import { checkExistsTranslation, sortConversationByTypeAndUpdateAt } from './conversations';

const chat = (conversationCode: string, updatedAt: string | null, conversationType = 'PAIR', unread = 0) => ({
  conversationCode,
  updatedAt,
  conversationType,
  unread,
});

// Between two copies the time decides: 'twice' keeps 4 unread from 3 January, not 1 from the 2nd.
// 'read meanwhile' has equal times, so the copy later in the list wins with 0. Only the first
// system conversation is kept, though the other is newer; a null date counts as time 0 and sinks
// to the end.
test('the system conversation leads, then the newest, each once and as its newer copy says', () => {
  const list = [
    chat('old', '2026-01-01T08:00:00Z'),
    chat('undated', null),
    chat('twice', '2026-01-03T08:00:00Z', 'GROUP', 4),
    chat('system', '2025-01-01T08:00:00Z', 'SYSTEM'),
    chat('twice', '2026-01-02T08:00:00Z', 'GROUP', 1),
    chat('other system', '2026-01-09T08:00:00Z', 'SYSTEM'),
    chat('read meanwhile', '2026-01-02T09:00:00Z', 'PAIR', 1),
    chat('read meanwhile', '2026-01-02T09:00:00Z', 'PAIR', 0),
  ];
  const before = [...list];
  const sorted = sortConversationByTypeAndUpdateAt(list);
  expect(sorted.map(({ conversationCode, unread }) => [conversationCode, unread])).toEqual([
    ['system', 0],
    ['twice', 4],
    ['read meanwhile', 0],
    ['old', 0],
    ['undated', 0],
  ]);
  // Sorting works on a filtered copy, so the caller's array keeps its order.
  expect(list).toEqual(before);
});

test('what is no list comes back as it is', () => {
  const nothing = undefined as unknown as [];
  expect(sortConversationByTypeAndUpdateAt(nothing)).toBeUndefined();
});

test('a translation is found by a text among the originals', () => {
  const list = [{ ids: ['a'] }, { ids: ['a', 'b'], text: 'Hello' }, {}];
  const keys = { main: 'ids', trans: 'text' };
  // The first entry holds 'a' too but has no `text` field, so the search goes on to index 1.
  expect(checkExistsTranslation(list, keys, 'a')).toEqual({ index: 1, exists: true, translation: list[1] });
  expect(checkExistsTranslation(null, keys, 'a')).toEqual({
    index: -1,
    exists: false,
    translation: undefined,
  });
});
