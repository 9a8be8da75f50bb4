/*
 * Checks the patterns for mentions, hashtags and web addresses, both for what they find and for
 * how long they take on hostile text.
 */
import { formatMentionContent, HASH_TAG_REGEX_STRING, MENTION_REGEX_STRING, validURL } from './textPatterns';

/**
 * `matchAll` demands the `g` flag; `i` is how the mention pattern is meant to be used.
 */
const findAll = (pattern: string, text: string) =>
  [...text.matchAll(new RegExp(pattern, 'gi'))].map(([found]) => found);

// Blanks around name and id are dropped and a name may hold brackets. Without a name or an id, or
// with a blank before the parenthesis, the text stays as written.
test.each([
  ['@[An Nguyễn](userId:42) at &[Bà Nà](whereId:5)!', 'An Nguyễn at Bà Nà!'],
  ['@[ An ]( USERID = 4a )', 'An'],
  ['@[An [VN]](userId:42)', 'An [VN]'],
  ['@[b] (userId:1)', '@[b] (userId:1)'],
  ['&[c](whereId:)', '&[c](whereId:)'],
  ['@[](userId:1)', '@[](userId:1)'],
  ['', ''],
  [undefined, ''],
])('%s reads %s', (text, shown) => {
  expect(formatMentionContent(text)).toBe(shown);
});

// `$&` would insert the whole match if the name were used as a replacement string; the replacer
// function keeps it literal.
test('a single mention can keep its sign', () => {
  expect(formatMentionContent('@[$& An](userId:42)', true)).toBe('@$& An');
});

// A sign right after an ASCII letter starts no tag, as in `x#no`. `é` is no word character to
// `\B`, so `#d` is found.
test.each([
  ['#Đà_Nẵng2024, #biển! x#no #', ['#Đà_Nẵng2024', '#biển']],
  ['(#a)#b-c é#d', ['#a', '#b', '#d']],
])('hashtags of "%s"', (text, tags) => {
  expect(findAll(HASH_TAG_REGEX_STRING, text)).toEqual(tags);
});

test.each([
  ['https://tavuro.app', true],
  ['HTTP://a-b.example.com:8080/x y', false],
  ['http://a-b.example.com:8080/x?q=1#top', true],
  ['http://10.0.0.1:3000', true],
  ['http://example.com?q=1', true],
  ['tavuro.app', false],
  ['ftp://tavuro.app', false],
  ['see https://tavuro.app', false],
  ['https://-a.com', false],
  ['https://localhost', false],
  ['', false],
])('%s is a web address: %s', (text, isAddress) => {
  expect(validURL(text)).toBe(isAddress);
});

test('texts made to be slow are read at once', () => {
  const blanks = ' '.repeat(16_000);
  const start = performance.now();
  expect(validURL(`https://${'a-a'.repeat(16_000)}!`)).toBe(false);
  // The closing "!" makes the match fail only after the long run, which is where backtracking
  // would show.
  expect(validURL(`https://${'a.'.repeat(16_000)}!`)).toBe(false);
  for (const text of [
    `@[${blanks}`,
    `@[a](${blanks}`,
    `@[a](b${blanks}`,
    '@['.repeat(8000),
    'a '.repeat(8000),
  ]) {
    expect(findAll(MENTION_REGEX_STRING, `@[x ${text}`)).toEqual([]);
  }
  // One limit for all seven searches together.
  expect(performance.now() - start).toBeLessThan(500);
});
