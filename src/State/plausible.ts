import { readFileSync } from 'node:fs';

import {
  buildSchema,
  getNamedType,
  getNullableType,
  isEnumType,
  isListType,
  isNonNullType,
  isObjectType,
  type DocumentNode,
  type FragmentDefinitionNode,
  type GraphQLOutputType,
  type OperationDefinitionNode,
  type SelectionSetNode,
} from 'graphql';

const schema = buildSchema(readFileSync('services/schema.graphql', 'utf8'));

const SCALARS: Record<string, unknown> = { Int: 1, Float: 1, Boolean: true, ID: '1' };

/** What brings records: pages of them, and an answer itself. All other lists belong to a record. */
const BRINGS_RECORDS = /^Query$|^Mutation$|List$/;

/**
 * For tests: what the service might answer to an operation, every member filled and every list with one entry.
 * With `hasLists: false` the records have null in place of their lists.
 */
export const answerOf = ({ definitions }: DocumentNode, { hasLists = true } = {}) => {
  const fragments = new Map(
    definitions
      .filter((definition): definition is FragmentDefinitionNode => definition.kind === 'FragmentDefinition')
      .map((fragment) => [fragment.name.value, fragment.selectionSet]),
  );
  const fill = (type: GraphQLOutputType, selected?: SelectionSetNode): unknown => {
    if (isNonNullType(type)) return fill(type.ofType, selected);
    if (isListType(type)) return [fill(type.ofType, selected)];
    if (isEnumType(type)) return type.getValues()[0]!.name;
    const { name } = getNamedType(type);
    if (!isObjectType(type) || !selected) return SCALARS[name] ?? '1';
    const members = selected.selections.map((selection) => {
      if (selection.kind === 'FragmentSpread') return fill(type, fragments.get(selection.name.value));
      if (selection.kind === 'InlineFragment') return fill(type, selection.selectionSet);
      const field = type.getFields()[selection.name.value];
      const key = (selection.alias ?? selection.name).value;
      const isMissing = !hasLists && isListType(getNullableType(field?.type)) && !BRINGS_RECORDS.test(name);
      return { [key]: isMissing ? null : field && fill(field.type, selection.selectionSet) };
    });
    return Object.assign({}, ...members) as object;
  };
  const { operation, selectionSet } = definitions.find(
    (definition): definition is OperationDefinitionNode => definition.kind === 'OperationDefinition',
  )!;
  return fill(operation === 'query' ? schema.getQueryType()! : schema.getMutationType()!, selectionSet);
};

const GROUPS = /^(input|data|filter|where|previewData|placeSearch|myCoordinates)$/;

/** For tests: a request whose members are what their names say. The ones that are `given` stand. */
export const requestLike = (given: object = {}): object =>
  new Proxy(given, {
    get(_, name) {
      if (name in given) return given[name as never];
      // As a number or a text, for requests that carry nothing but an id.
      if (name === Symbol.toPrimitive) return () => '1';
      if (typeof name === 'symbol') return undefined;
      if (GROUPS.test(name)) return requestLike();
      if (/(^id|Id|^limit)$/.test(name)) return 1;
      if (/(Ids|List|medias)$/.test(name)) return [];
      if (name === 'offset') return 0;
      if (name === 'url') return 'https://example.com';
      if (/^(content|email|name|q|keyword|conversationCode)$/.test(name)) return 'x';
      return undefined;
    },
  });
