import type { RequestHandler } from 'express';
import { execute, GraphQLError, parse, validate, type DocumentNode } from 'graphql';
import { tokenOf, viewerByToken } from './accounts/sessions.ts';
import type { AccountRow } from './accounts/data.ts';
import { withoutDone } from './habits.ts';
import { Dropped, Refusal } from './refusal.ts';
import { schema } from './schema.ts';
import type { Context, World } from './world.ts';

type Reading = { document?: DocumentNode; errors: readonly GraphQLError[] };

// The app sends the same few documents again and again.
const known = new Map<string, Reading>();

function readQuery(query: string): Reading {
  try {
    const document = parse(query);
    return { document, errors: validate(schema, document) };
  } catch (error) {
    if (error instanceof GraphQLError) return { errors: [error] };
    throw error;
  }
}

function read(query: string) {
  const reading = known.get(query) ?? readQuery(query);
  known.set(query, reading);
  return reading;
}

/** The error form that the app reads. */
function show({ message, path, originalError }: GraphQLError) {
  const refusal = originalError instanceof Refusal ? originalError : undefined;
  if (originalError && !refusal) console.error(originalError);
  return {
    message,
    path,
    extensions: {
      exception: { meta: { statusCode: refusal?.status } },
      responseBody: { error: { blockMessage: refusal?.blockMessage } },
    },
  };
}

export const graphql =
  (world: World): RequestHandler =>
  async (request, response) => {
    const { query, variables, operationName } = request.body ?? {};
    const { document, errors } = read(String(query));
    if (!document || errors.length) {
      response.json({ errors: errors.map(show) });
      return;
    }
    let viewer: AccountRow | undefined;
    const contextValue: Context = {
      world,
      get viewer() {
        return (viewer ??= viewerByToken(world, tokenOf(request)));
      },
    };
    const result = await execute({
      schema,
      document,
      variableValues: variables,
      operationName,
      contextValue,
    });
    await world.obstacles.meet(...Object.keys(result.data ?? {}).map((field) => `ANSWER ${field}`));
    if (result.errors?.some(({ originalError }) => originalError instanceof Dropped)) {
      request.socket.destroy();
      return;
    }
    const { habits } = world;
    const refusal = result.errors?.[0];
    if (habits.hidesExpiry && refusal?.message === 'EXPIRED_ACCESS_TOKEN') {
      response.status(401).end();
      return;
    }
    if (refusal) response.status(habits.refusesWith ?? 200);
    const data = habits.answersNull && result.data ? withoutDone(result.data) : result.data;
    response.json({ ...result, data, errors: result.errors?.map(show) });
  };
