import { EventEmitter } from 'node:events';
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Express } from 'express';
import type { Server } from 'socket.io';
import type { AccountRow, Mail } from './accounts/data.ts';
import { openSession } from './accounts/sessions.ts';
import { createTables, domains } from './domains.ts';
import type { Resolvers } from './generated.ts';
import type { Habits } from './habits.ts';
import type { Sample } from './media/samples.ts';
import { Obstacles, type Obstacle } from './obstacles.ts';

export type Domain = {
  /** Sample data. Domains are filled in their order, so that later ones can point to earlier records. */
  seed?: (world: World) => void;
  /** For the GraphQL schema. */
  resolvers?: Resolvers[];
  /** All that is not GraphQL. */
  routes?: (app: Express, world: World) => void;
  /** What stays connected. */
  sockets?: (world: World, server: Server) => void;
};

/** What a device gets; all values in `data` are texts. */
export type Push = {
  /** The accounts it is for; without it every listening device gets it. */
  to?: number[];
  notification?: { title: string; body: string };
  data?: Record<string, string>;
};

const createState = (samples: Sample[]) => ({
  ...createTables(),
  samples,
  /** The moment that all sample data counts back from. */
  start: Date.now(),
  /** Where the services answer, known once they listen. */
  address: '',
  /** Where the app runs, if not with the services. */
  appAddress: undefined as string | undefined,
  /** Uploaded files. */
  folder: mkdtempSync(join(tmpdir(), 'tavuro-services-')),
  events: new EventEmitter<{ push: [Push]; mail: [Mail] }>(),
  obstacles: new Obstacles(),
  habits: {} as Habits,
});

type Switches = {
  /** Puts something in the way of the next request of that name. */
  obstruct(name: string, obstacle: Obstacle): void;
  /** All access tokens have run out; refresh tokens stay good. */
  expireTokens(): void;
  /** Tokens without a password, to act as another user. */
  signIn(userId: number): ReturnType<typeof openSession>;
};

export type World = ReturnType<typeof createState> & Switches;

/** One request of GraphQL: `viewer` is the account of its token, read when asked for. */
export type Context = { world: World; readonly viewer?: AccountRow };

/** Everything one instance of the services knows. Nothing is kept outside it. */
export function createWorld(samples: Sample[]): World {
  const world: World = {
    ...createState(samples),
    obstruct: (name, obstacle) => world.obstacles.put(name, obstacle),
    expireTokens() {
      for (const session of world.sessions.values()) session.accessUntil = 0;
    },
    signIn: (userId) => openSession(world, world.accounts.need(userId)),
  };
  for (const { seed } of domains) seed?.(world);
  return world;
}
