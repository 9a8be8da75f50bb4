/*
 * Joins the parts of the chat into one object with its seed, its routes under /messages and its
 * sockets. All routes share one router, which Express runs in the order of registration: the check
 * of the viewer, the routes, then a refusal for what none of them answered.
 */
import { Router, type Express } from 'express';
import { needViewer } from '../accounts/sessions.ts';
import { matches, page } from '../list.ts';
import { Refusal } from '../refusal.ts';
import { text } from '../text.ts';
import { relatedUsers } from '../users/suggestions.ts';
import type { World } from '../world.ts';
import { conversationRoutes } from './conversationRoutes.ts';
import { messageRoutes } from './messageRoutes.ts';
import { seedChat } from './samples/index.ts';
import { showUser } from './show.ts';
import { openSockets } from './socket.ts';

export { chatTables } from './data.ts';
export { sendMessage } from './write.ts';

function otherRoutes(world: World, routes: Router) {
  routes.get('/user/suggestions', (request, response) => {
    const { q, offset = 0, limit = 20 } = request.query;
    const people = relatedUsers(world, needViewer(world, request).id).filter(({ name }) =>
      matches(name, text(q)),
    );
    // Query values arrive as text, hence the conversion. Paging follows the name filter, so
    // showUser runs only for the people on the page.
    const { count, data } = page(people, { offset: Number(offset), limit: Number(limit) });
    response.json({ data: data.map(({ id }) => showUser(world, id)), count });
  });

  // Nothing here knows languages: the answer names the two and gives the text back.
  routes.get('/translation', ({ query }, response) => {
    // Without a source, target "en" and the text "Xin chào" give "[? → en] Xin chào".
    const translatedText = `[${text(query.source) || '?'} → ${text(query.target)}] ${text(query.q)}`;
    response.json({ data: { translations: [{ translatedText }] } });
  });
}

export const chat = {
  seed: seedChat,
  routes(app: Express, world: World) {
    const routes = Router();
    // Called only for its refusal; the handlers call needViewer again when they need the id.
    routes.use((request, _response, next) => {
      needViewer(world, request);
      next();
    });
    conversationRoutes(world, routes);
    messageRoutes(world, routes);
    otherRoutes(world, routes);
    // Has to stay behind all routes, since it refuses whatever reaches it.
    routes.use(() => {
      throw new Refusal('OBJECT_NOT_FOUND', { status: 404 });
    });
    app.use('/messages', routes);
  },
  sockets: openSockets,
};
