import { createHash } from 'node:crypto';
import { generateUUID } from './ids';
import { md5 } from './md5';

test('digests agree with another implementation at every length around a block', () => {
  for (const length of [0, 1, 43, 55, 56, 63, 64, 119, 120, 128]) {
    const text = 'Tavuro 2026 '.repeat(11).slice(0, length);
    expect(md5(text)).toBe(createHash('md5').update(text).digest('hex'));
  }
});

test('ids of the same millisecond differ', () => {
  jest.useFakeTimers();
  const ids = Array.from({ length: 100 }, generateUUID);
  jest.useRealTimers();
  expect(new Set(ids).size).toBe(100);
  expect(ids.every((id) => /^[0-9a-f]{32}$/.test(id))).toBe(true);
});
