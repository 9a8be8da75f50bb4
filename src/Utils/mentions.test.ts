/*
 * Checks which texts count as mentions, what the first one opens and how all of them are grouped
 * by type.
 */
import { getFirstMentionedObject, getJsonMentionedObjectId } from './mentions';

const NOTHING = { type: 'other', value: -1 };

// The ids 0 and 99999999999999999999 fit the pattern of a mention, but are refused when turned
// into a number.
test.each([
  ['Hi @[An](userId:12), see &[Huế](whereId:7)', { type: 'userId', value: 12 }],
  ['&[ Hồ Gươm ] is no mention', NOTHING],
  ['@[ An ]( userId : 12 )', { type: 'userId', value: 12 }],
  ['@[An](userId:0)', NOTHING],
  ['@[An](userId:99999999999999999999)', NOTHING],
  ['@[A[n]](userId:1)', NOTHING],
  ['', NOTHING],
  [null, NOTHING],
])('%p opens %j', (text, target) => expect(getFirstMentionedObject(text)).toEqual(target));

test('a text made to be slow is read at once', () => {
  const start = performance.now();
  // An opened name that never closes, with 2000 blanks, would make a pattern with adjoining
  // repeats try every way of dividing them.
  expect(getFirstMentionedObject(`@[${' '.repeat(2000)}`)).toEqual(NOTHING);
  expect(performance.now() - start).toBeLessThan(500);
});

test('all mentions are told apart by type, also by one named like a built-in member', () => {
  const text = '@[An](userId:12) @[Bo](userId:13) &[Huế](whereId:7) @[x](constructor:1)';
  const ids = { userId: { 12: true, 13: true }, whereId: { 7: true }, constructor: { 1: true } };
  expect(getJsonMentionedObjectId(text)).toEqual(ids);
  expect(getJsonMentionedObjectId('')).toEqual({});
});
