import { readFileSync } from 'node:fs';
import { buildSchema, isObjectType, type GraphQLFieldResolver } from 'graphql';
import { domains } from './domains.ts';
import type { Context } from './world.ts';

type Resolver = GraphQLFieldResolver<unknown, Context>;

// By its path from the root: the test runners of the app do not know `import.meta`.
export const schema = buildSchema(readFileSync('services/schema.graphql', 'utf8'));

function fieldOf(typeName: string, name: string) {
  const type = schema.getType(typeName);
  const field = isObjectType(type) ? type.getFields()[name] : undefined;
  if (!field) throw new Error(`The schema has no field ${typeName}.${name}.`);
  return field;
}

for (const { resolvers = [] } of domains)
  for (const [typeName, fields] of resolvers.flatMap((each) => Object.entries(each)))
    for (const [name, resolve] of Object.entries(fields))
      fieldOf(typeName, name).resolve = resolve as Resolver;

/** An expired token fails every field, also those open to guests. */
const readToken = (context: Context) => context.viewer;

/** What each root field goes through first. */
const guard =
  (resolve: Resolver): Resolver =>
  async (root, args, context, info) => {
    readToken(context);
    const obstacle = await context.world.obstacles.meet(info.fieldName, info.operation.name?.value);
    return obstacle ? obstacle.answer : resolve(root, args, context, info);
  };

for (const type of [schema.getQueryType(), schema.getMutationType()])
  for (const field of Object.values(type?.getFields() ?? {})) {
    if (!field.resolve) throw new Error(`No domain resolves ${field.name}.`);
    field.resolve = guard(field.resolve);
  }
