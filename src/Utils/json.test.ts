import { flattenJSON, jsonParse } from './json';
import { removeNilFields, resetNullValues, resetNullValuesWithRecursive } from './records';

test.each([
  ['null', {}],
  ['0', {}],
  ['', {}],
  [undefined, {}],
  ['{"broken', {}],
  ['[1]', [1]],
  [null, null],
])('%j reads as %j', (text, value) => expect(jsonParse(text)).toEqual(value));

test('a record becomes a table of dotted paths', () => {
  const record = { a: { b: 1, list: [] }, c: [{ d: null }], 'x.y': 'text' };
  expect(flattenJSON(record)).toEqual({ 'a.b': 1, 'a.list': [], 'c.0.d': null, 'x.y': 'text' });
});

test('missing members are cleaned at the depth that each helper promises', () => {
  const record = { a: null, b: undefined, c: { d: null }, followers: [{ e: null }, 'text'] };
  expect(resetNullValues(record)).toEqual({ ...record, a: '' });
  expect(resetNullValuesWithRecursive(record)).toEqual({
    a: '',
    b: '',
    c: { d: '' },
    followers: [{ e: '' }, 'text'],
  });
  expect(removeNilFields(record)).toEqual({ c: {}, followers: [{}, 'text'] });
});
