import { splitText, type ParseRule } from './textParts';

const split = (text: string, rules: ParseRule[]) =>
  splitText(text, rules).map(({ text: piece, rule }) => (rule ? [piece] : piece));

test('what a rule has claimed is hidden from the later ones', () => {
  const rules = [{ pattern: /#\w+/ }, { pattern: /\w*a\w*/g }];
  expect(split('#hanoi and #hue', rules)).toEqual([['#hanoi'], ' ', ['and'], ' ', ['#hue']]);
});

test.each<[ParseRule['type'], string, string[]]>([
  ['url', 'See https://a.vn/b?c=1, or (www.d.com).', ['https://a.vn/b?c=1', 'www.d.com']],
  ['phone', 'Call 0912 345 678 or +84912345678, not 2024 or 12/05/2024', ['0912 345 678', '+84912345678']],
  ['email', 'Write to an.nguyen@mail.example.com.', ['an.nguyen@mail.example.com']],
])('finds %s', (type, text, found) => {
  const parts = splitText(text, [{ type } as ParseRule]);
  expect(parts.filter(({ rule }) => rule).map((part) => part.text)).toEqual(found);
  expect(parts.map((part) => part.text).join('')).toBe(text);
});

test('a crafted text does not freeze the screen', () => {
  const rules: ParseRule[] = [{ type: 'url' }, { type: 'email' }, { type: 'phone' }];
  const started = performance.now();
  for (const piece of ['a.', 'a@', '1 ', 'www.', 'a-']) splitText(piece.repeat(10_000), rules);
  expect(performance.now() - started).toBeLessThan(2000);
});
