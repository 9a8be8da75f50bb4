/*
 * Checks that cleaning reaches nested texts and copies only what had a mark in it.
 */
import { withoutDirectionMarks } from './directionMarks';

test('marks that turn a sentence round go from names at any depth; all else stays as it is', () => {
  const clean = { name: 'Lê Anh', tags: ['مرحبا', 1, null] };
  const record = { users: [{ name: '\u202ELê\u2066 Anh\u2069' }, clean], count: 2 };
  const result = withoutDirectionMarks(record);
  expect(result).toEqual({ users: [{ name: 'Lê Anh' }, clean], count: 2 });
  // Identity, not mere equality: an untouched member is shared with the input.
  expect(result.users[1]).toBe(clean);
  expect(withoutDirectionMarks(clean)).toBe(clean);
});
