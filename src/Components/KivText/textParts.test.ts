import { splitText, type ParseRule } from './textParts';

const split = (text: string, rules: ParseRule[]) =>
  splitText(text, rules).map(({ text: piece, rule }) => (rule ? [piece] : piece));

test('what a rule has claimed is hidden from the later ones', () => {
  const rules = [{ pattern: /#\w+/ }, { pattern: /\w*a\w*/g }];
  expect(split('#hanoi and #hue', rules)).toEqual([['#hanoi'], ' ', ['and'], ' ', ['#hue']]);
});

test.each<[ParseRule['type'], string, string[]]>([
  ['url', 'See https://a.vn/b?c=1, or (www.d.com).', ['https://a.vn/b?c=1', 'www.d.com']],
  ['url', 'See https://a.vn/b/#part', ['https://a.vn/b/#part']],
  [
    'url',
    '“https://a.vn/b”, ‘www.d.com’… (https://a.vn/Huế_(city))',
    ['https://a.vn/b', 'www.d.com', 'https://a.vn/Huế_(city)'],
  ],
  [
    'phone',
    'Call 0912 345 678, 0912.345.678, +84912345678, +84 (28) 3823 9999, (+84) 912 345 678, (028) 3823 9999, 1900 1234 or 1800-599-920.',
    [
      '0912 345 678',
      '0912.345.678',
      '+84912345678',
      '+84 (28) 3823 9999',
      '(+84) 912 345 678',
      '(028) 3823 9999',
      '1900 1234',
      '1800-599-920',
    ],
  ],
  ['phone', 'From 12.500.000đ, 19.000.000 or 1900.000.000 to 19000000đ and 19000000 VND', []],
  [
    'phone',
    '28-04-2026, 01-05-2026, 01.05.2026, 01-05.05.2026, 2019-2020, 1900-1975, 12/05/2024, 2026-04-28',
    [],
  ],
  ['phone', 'Open 08.00-17.00, order 20260428123456', []],
  [
    'phone',
    '0905123456 8h-22h, 0905 123 456 8h, 0905.123.456 - 8h, 0905.123.456 8-22h, 028 3823 4567 7h30, 0905 123 456 2 phòng',
    ['0905123456', '0905 123 456', '0905.123.456', '0905.123.456', '028 3823 4567', '0905 123 456'],
  ],
  [
    'phone',
    '+84 905 123 456 8h, +84 28 3823 4567 8 giờ, 1900 1234 8h, (0236) 382 3456 7:30, 02 123 4567 9am, 090-1234-5678 9-17h',
    ['+84 905 123 456', '+84 28 3823 4567', '1900 1234', '(0236) 382 3456', '02 123 4567', '090-1234-5678'],
  ],
  [
    'phone',
    '1900 1234 5pm, +65 6123 4567 9 AM, 0084 905 123 456',
    ['1900 1234', '+65 6123 4567', '0084 905 123 456'],
  ],
  [
    'phone',
    '0905 12 34 56 Giờ mở cửa, 1900 54 54 12 giờ hành chính, 024 38 25 33 44 Amy, 7:00-22:00 0905 123 456, Zalo 2:0935123456',
    ['0905 12 34 56', '1900 54 54 12', '024 38 25 33 44', '0905 123 456', '0935123456'],
  ],
  [
    'phone',
    '1900 54 54 36 giờ hành chính, 1900 1234 24/7, 1900 1234 8 - 22h, 1900 1234 8 giờ',
    ['1900 54 54 36', '1900 1234', '1900 1234', '1900 1234'],
  ],
  ['email', 'Write to an.nguyen@mail.example.com.', ['an.nguyen@mail.example.com']],
])('finds %s', (type, text, found) => {
  const parts = splitText(text, [{ type } as ParseRule]);
  expect(parts.filter(({ rule }) => rule).map((part) => part.text)).toEqual(found);
  expect(parts.map((part) => part.text).join('')).toBe(text);
});

test('a crafted text does not freeze the screen', () => {
  const rules: ParseRule[] = [{ type: 'url' }, { type: 'email' }, { type: 'phone' }];
  const started = performance.now();
  for (const piece of [
    'a.',
    'a@',
    '1 ',
    'www.',
    'a-',
    '0 ',
    '+1',
    '01-',
    '1900.',
    '(0',
    '(+1',
    'www.(',
    'www.a)',
    'www.(a).',
  ])
    splitText(piece.repeat(10_000), rules);
  expect(performance.now() - started).toBeLessThan(2000);
});
