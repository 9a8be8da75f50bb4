import { readFileSync } from 'node:fs';

import { buildSchema, validate, type DocumentNode } from 'graphql';

import * as documents from '.';

const schema = buildSchema(readFileSync('services/schema.graphql', 'utf8'));

const isDocument = (value: object): value is DocumentNode => 'definitions' in value;

const listOperations = (exported: object, path = ''): [string, DocumentNode][] =>
  Object.entries(exported).flatMap(([name, value]) => {
    if (typeof value !== 'object') return [];
    if (!isDocument(value)) return listOperations(value, `${path}${name}.`);
    const isFragment = value.definitions[0].kind === 'FragmentDefinition';
    return isFragment ? [] : [[path + name, value]];
  });

test.each(listOperations(documents))('%s is one complete operation that the server knows', (_, document) => {
  expect(validate(schema, document)).toEqual([]);
  expect(document.definitions.filter(({ kind }) => kind === 'OperationDefinition')).toHaveLength(1);
});
