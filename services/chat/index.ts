import { Router, type Express } from 'express';
import type { AccountRow } from '../accounts/data.ts';
import { needViewer } from '../accounts/sessions.ts';
import { matches, page } from '../list.ts';
import { showMediaById } from '../media/data.ts';
import { Refusal } from '../refusal.ts';
import { text } from '../text.ts';
import { relatedUsers } from '../users/suggestions.ts';
import type { World } from '../world.ts';
import { findConversation, seedChat } from './data.ts';

export { chatTables } from './data.ts';
export { sendMessage } from './send.ts';

function messageRoutes(world: World) {
  const routes = Router();
  routes.use((request, _response, next) => {
    needViewer(world, request);
    next();
  });

  routes.get('/conversation/total-unread', (request, response) => {
    const { id } = needViewer(world, request);
    response.json({ total: world.conversations.where(({ unread }) => (unread[id] ?? 0) > 0).length });
  });

  routes.get('/user/suggestions', (request, response) => {
    const { query } = request;
    const people = relatedUsers(world, needViewer(world, request).id).filter(({ name }) =>
      matches(name, text(query.q)),
    );
    const { count, data } = page(people, {
      offset: Number(query.offset ?? 0),
      limit: Number(query.limit ?? 20),
    });
    const show = ({ id, name, avatarId }: AccountRow) => {
      const avatar = showMediaById(world, avatarId);
      return { id, name, avatar: avatar?.urlTiny ?? null, avatarBlur: avatar?.urlBlur ?? null };
    };
    response.json({ data: data.map(show), count });
  });

  routes.patch('/message/status/:id', (request, response) => {
    const { id } = needViewer(world, request);
    const message = world.messages.get(request.params.id);
    const isMember = !!message && findConversation(world, message.conversationCode)?.memberIds.includes(id);
    if (!isMember) throw new Refusal('OBJECT_NOT_FOUND');
    if (message.userId !== id) message.status = 'RECEIVED';
    response.json({});
  });

  // Nothing here knows languages: the answer names the two and gives the text back.
  routes.get('/translation', ({ query }, response) => {
    const translatedText = `[${text(query.source) || '?'} → ${text(query.target)}] ${text(query.q)}`;
    response.json({ data: { translations: [{ translatedText }] } });
  });

  routes.use(({ method, path }) => {
    throw new Refusal(`NOT_BUILT_YET: ${method} ${path}`, { status: 501 });
  });
  return routes;
}

export const chat = {
  seed: seedChat,
  routes(app: Express, world: World) {
    app.use('/messages', messageRoutes(world));
  },
};
