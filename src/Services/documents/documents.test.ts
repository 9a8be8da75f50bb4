import { readFileSync } from 'node:fs';

import { buildSchema, validate, type DocumentNode, type SelectionSetNode } from 'graphql';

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

/** All that a document asks for, as "getPosts.data.plan.id". */
const listFields = ({ definitions }: DocumentNode) => {
  const walk = (set: SelectionSetNode | undefined, path: string): string[] =>
    (set?.selections ?? []).flatMap((selection) => {
      if (selection.kind === 'Field') {
        const field = path + selection.name.value;
        return [field, ...walk(selection.selectionSet, `${field}.`)];
      }
      const fragment = definitions.find(
        (definition) =>
          definition.kind === 'FragmentDefinition' &&
          selection.kind === 'FragmentSpread' &&
          definition.name.value === selection.name.value,
      );
      return walk(fragment && 'selectionSet' in fragment ? fragment.selectionSet : undefined, path);
    });
  const operation = definitions.find(({ kind }) => kind === 'OperationDefinition');
  return walk(operation && 'selectionSet' in operation ? operation.selectionSet : undefined, '');
};

// The schema here knows these fields from other documents. The real server has never been seen to answer them
// at these places, and one that it does not know would take the whole feed with it.
test.each([
  /(^|\.)plan\.mediaContents/,
  /^getPlan\w+\.(data\.)?mediaContents/,
  /tagPost\.user\.(?!id|name|avatar)/,
  /\.distance$/,
])('no more is asked of posts, plans and suggestions than the server is known to tell: %s', (untold) => {
  const asked = [documents.GET_POSTS_QUERY, documents.GET_POST_QUERY, documents.GET_PLAN_BY_USER_ID]
    .concat([documents.GET_PLAN_BY_ID, documents.GET_SUGGESTION_LOCATION_QUERY] as never[])
    .flatMap(listFields);
  expect(asked.filter((field) => untold.test(field))).toEqual([]);
  expect(asked).toContain('getPosts.data.plan.tasks.where.name');
});
