/*
 * Serves a conversation's messages, attachments, reactions and readers over HTTP, and passes
 * changes on to write.ts. Handlers first get the viewer with needViewer, and the viewer's id then
 * goes into the lookups and into the shape of the answer. Lists are cut here, after the whole
 * conversation has been fetched: messages by id, attachments and reactions by time, readers by
 * offset.
 */
import type { Router } from 'express';
import { needViewer } from '../accounts/sessions.ts';
import { page } from '../list.ts';
import { showMediaList } from '../media/data.ts';
import { Refusal } from '../refusal.ts';
import { text } from '../text.ts';
import type { World } from '../world.ts';
import { messagesFor, needConversation, needMessage, type MessageRow } from './data.ts';
import { showMessage, showReactions, showReader } from './show.ts';
import { deleteMessage, markReceived, react } from './write.ts';

type Query = Record<string, unknown>;

/**
 * Position in the list at hand, so an id that exists elsewhere is refused like an unknown one,
 * instead of the -1 of findIndex shifting the slice.
 */
function placeOf(messages: MessageRow[], id: string) {
  const place = messages.findIndex(({ _id }) => _id === id);
  if (place < 0) throw new Refusal('OBJECT_NOT_FOUND');
  return place;
}

/**
 * The list comes newest first. With toId the answer is a closed range and limit is ignored;
 * without it a page starts just after lastId. If lastId stands at 29, start is 30 and the default
 * limit gives places 30 to 59.
 */
function pageOf(messages: MessageRow[], { limit = 30, lastId, fromId, toId }: Query) {
  if (toId)
    return messages.slice(fromId ? placeOf(messages, text(fromId)) : 0, placeOf(messages, text(toId)) + 1);
  const start = lastId ? placeOf(messages, text(lastId)) + 1 : 0;
  // A negative limit means all the rest, as slice with an undefined end runs to the end of the
  // list.
  return messages.slice(start, Number(limit) < 0 ? undefined : start + Number(limit));
}

/** What a conversation holds of one kind: pictures and videos as media records, links as messages. */
function attachmentsIn(world: World, messages: MessageRow[], kind: string, viewerId: number) {
  if (kind === 'LINK')
    return messages
      .filter(({ messageType }) => messageType === 'LINK_MESSAGE')
      .map((row) => showMessage(world, row, viewerId));
  // The message's time is written over the medium, since paging goes by when something was sent;
  // all media of one message therefore share one createdAt.
  return messages
    .filter(({ messageType }) => messageType === 'ATTACH_FILE_MESSAGE')
    .flatMap(({ mediaIds, createdAt }) =>
      showMediaList(world, mediaIds).map((medium) => ({ ...medium, createdAt })),
    )
    .filter(({ resourceType }) => resourceType === kind);
}

export function messageRoutes(world: World, routes: Router) {
  routes.get('/message/attachment/:code', (request, response) => {
    const { id } = needViewer(world, request);
    const { resourceType, lastTs, limit = 42 } = request.query;
    const messages = messagesFor(world, needConversation(world, request.params.code, id), id);
    // Times are compared as text, which works because ISO strings in UTC sort by time. The strict
    // comparison leaves out what the page before already showed.
    const found = attachmentsIn(world, messages, text(resourceType), id).filter(
      ({ createdAt }) => !lastTs || createdAt < text(lastTs),
    );
    // The next page begins after the time of the last one, so those of one message stay together.
    const last = found[Number(limit) - 1];
    // A page may exceed the limit. With limit 3 and times 9, 8, 7, 7, 5 the last one is 7, so four
    // are sent, and the next request with lastTs 7 begins at 5.
    response.json(last ? found.filter(({ createdAt }) => createdAt >= last.createdAt) : found);
  });

  routes.get('/message/emoticon/:id', (request, response) => {
    const { message } = needMessage(world, request.params.id, needViewer(world, request).id);
    // The filter is JSON inside one query value; without it the empty object lets the defaults
    // apply.
    const { limit = 10, lastCreatedAt, emoticonIds } = JSON.parse(text(request.query.filter) || '{}');
    const found = showReactions(world, message).filter(
      ({ emoticonId, createdAt }) =>
        (!emoticonIds || emoticonIds.includes(emoticonId)) && (!lastCreatedAt || createdAt < lastCreatedAt),
    );
    response.json(found.slice(0, limit));
  });

  routes.patch('/message/emoticon', (request, response) => {
    const { id } = needViewer(world, request);
    const { messageId, emoticonId } = request.body;
    response.json(showMessage(world, react(world, text(messageId), id, text(emoticonId)), id));
  });

  routes.get('/message/seen-user/:id', (request, response) => {
    const { id } = needViewer(world, request);
    const { offset = 0, limit = 20 } = request.query;
    const { message } = needMessage(world, request.params.id, id);
    const { data, count } = page(message.readerIds, { offset: Number(offset), limit: Number(limit) });
    response.json({ data: data.map((readerId) => showReader(world, readerId, id)), total: count });
  });

  routes.patch('/message/status/:id', (request, response) => {
    markReceived(world, request.params.id, needViewer(world, request).id);
    response.json({});
  });

  // The code matches a single path segment, so this route does not catch the longer paths above,
  // such as /message/attachment/x.
  routes.get('/message/:code', (request, response) => {
    const { id } = needViewer(world, request);
    const messages = messagesFor(world, needConversation(world, request.params.code, id), id);
    response.json(pageOf(messages, request.query).map((row) => showMessage(world, row, id)));
  });

  routes.delete('/message/:id', (request, response) => {
    deleteMessage(world, request.params.id, needViewer(world, request).id);
    response.json({});
  });
}
