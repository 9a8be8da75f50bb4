import { once } from 'node:events';
import { rmSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo, Socket } from 'node:net';
import express, { type ErrorRequestHandler, type RequestHandler } from 'express';
import { Server } from 'socket.io';
import { domains } from './domains.ts';
import { graphql } from './graphql.ts';
import { sayOk } from './habits.ts';
import { readySamples } from './media/samples.ts';
import { isForeign } from './origin.ts';
import { Dropped, Refusal } from './refusal.ts';
import { createWorld, type World } from './world.ts';

/** The bundler's page has another port than the services. */
const allowOtherPorts =
  (world: World): RequestHandler =>
  (request, response, next) => {
    if (isForeign(request, world)) return void response.sendStatus(403);
    response.set({
      'access-control-allow-origin': '*',
      'access-control-allow-headers': request.get('access-control-request-headers') ?? '',
      'access-control-allow-methods': 'GET,HEAD,POST,PUT,PATCH,DELETE',
      'access-control-max-age': '600',
    });
    if (request.method === 'OPTIONS') response.sendStatus(204);
    else next();
  };

const meetObstacles =
  ({ obstacles }: World): RequestHandler =>
  async ({ method, path }, response, next) => {
    const obstacle = await obstacles.meet(`${method} ${path}`);
    if (obstacle) response.status(obstacle.status ?? 200).json(obstacle.answer);
    else next();
  };

/** Requests may come without a body; the routes read its members all the same. */
const fillBody: RequestHandler = (request, _response, next) => {
  request.body ??= {};
  next();
};

const showRefusal =
  ({ habits }: World): ErrorRequestHandler =>
  (error, request, response, next) => {
    if (error instanceof Dropped) request.socket.destroy();
    else if (habits.hidesExpiry && error.message === 'EXPIRED_ACCESS_TOKEN') response.status(401).end();
    else if (error instanceof Refusal) {
      const status = error.status ?? (error.message.endsWith('_TOKEN') ? 401 : 400);
      response.status(status).json({ error: { message: error.message } });
    } else next(error);
  };

function createApp(world: World, site?: string) {
  const app = express();
  app.disable('x-powered-by');
  app.use(
    allowOtherPorts(world),
    sayOk(world),
    meetObstacles(world),
    express.json({ limit: '5mb' }),
    fillBody,
  );
  app.post('/graphql', graphql(world));
  for (const { routes } of domains) routes?.(app, world);
  if (site) {
    app.use(express.static(site));
    app.get('/{*path}', (_, response) => response.sendFile('index.html', { root: site }));
  }
  app.use(showRefusal(world));
  return app;
}

/**
 * Starts all services on one port, with a world of their own. Port 0 is any free one. With `site`, the
 * folder of the exported web app, they serve that too, so that the app and its services share an origin.
 * Only this machine reaches them, unless `host` is its address in a network.
 */
export async function startServices({
  port = 0,
  host = '127.0.0.1',
  site,
}: { port?: number; host?: string; site?: string } = {}) {
  const world = createWorld(await readySamples());
  const http = createServer(createApp(world, site));
  const live = new Server(http, {
    cors: { origin: '*' },
    serveClient: false,
    allowRequest: (request, decide) => decide(null, !isForeign(request, world)),
  });
  for (const { sockets } of domains) sockets?.(world, live);
  const connections = new Set<Socket>();
  http.on('connection', (socket) => {
    connections.add(socket);
    socket.on('close', () => connections.delete(socket));
  });
  http.listen(port, host);
  await once(http, 'listening');
  world.address = `http://${host}:${(http.address() as AddressInfo).port}`;
  return {
    world,
    address: world.address,
    async close() {
      const closed = live.close();
      // A device that has lost its line would not answer the good-bye of its socket.
      for (const socket of connections) socket.destroy();
      await closed;
      rmSync(world.folder, { recursive: true, force: true });
    },
  };
}
