import { isNewer } from './values';

test.each([
  ['1.10.0', '1.9.9', true],
  ['1.0', '1.0.0', false],
  ['1.0.1', '1.0', true],
  ['1.9.9', '1.10.0', false],
  ['2.0.0-beta', '1.9', true],
  ['', '1.0', false],
])('%s is newer than %s: %s', (version, than, expected) => {
  expect(isNewer(version, than)).toBe(expected);
});
