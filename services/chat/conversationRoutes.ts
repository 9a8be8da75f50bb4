/*
 * Serves the conversation routes: it reads the request, takes the viewer from needViewer and
 * leaves changes to groups.ts, except for muting, which is done here. A code from the request
 * leads to a conversation only through needConversation, called here or in groups.ts, so strangers
 * are refused as if it did not exist. Conversations are answered as the viewer sees them, through
 * showConversation.
 */
import type { Router } from 'express';
import { needViewer } from '../accounts/sessions.ts';
import { matches, page } from '../list.ts';
import { text } from '../text.ts';
import type { World } from '../world.ts';
import { messagesFor, needConversation } from './data.ts';
import * as groups from './groups.ts';
import { nameOf, showConversation, showParticipant } from './show.ts';

/**
 * Takes one id or a list: "7" gives [7] and ["7", "9"] gives [7, 9]. What is not a number becomes
 * NaN here, not an error.
 */
const idsIn = (value: unknown) => (Array.isArray(value) ? value : [value]).map(Number);

export function conversationRoutes(world: World, routes: Router) {
  /** Those that the user's list shows: a pair comes with its first message, also after it was deleted. */
  const listFor = (id: number) =>
    world.conversations.where(
      (row) =>
        row.memberIds.includes(id) &&
        (messagesFor(world, row, id).length > 0 || (row.type === 'GROUP' && !row.clearedAt[id])),
    );

  routes.get('/conversation', (request, response) => {
    const { id } = needViewer(world, request);
    const { q, lastTs, limit = 50, conversationType } = request.query;
    const nameOfMember = (memberId: number) => world.accounts.need(memberId).name;
    // The type and the names are checked on stored rows, but lastTs and the order need the
    // updatedAt that showConversation gives, so they come after it. Times are compared as text, so
    // lastTs must have the same format as updatedAt.
    const found = listFor(id)
      .filter(({ type }) => !conversationType || type === conversationType)
      .filter((row) =>
        [nameOf(world, row, id), ...row.memberIds.filter((each) => each !== id).map(nameOfMember)].some(
          (name) => matches(name, text(q)),
        ),
      )
      .map((row) => showConversation(world, row, id))
      .filter(({ updatedAt }) => !lastTs || updatedAt < text(lastTs))
      .toSorted((one, other) => other.updatedAt.localeCompare(one.updatedAt));
    // The cut comes after the sorting, so the newest stay. Of 10:00, 09:00 and 08:00 with a limit
    // of 2, the last is left for a request with lastTs 09:00.
    response.json(found.slice(0, Number(limit)));
  });

  routes.get('/conversation/total-unread', (request, response) => {
    const { id } = needViewer(world, request);
    // Counts conversations, not messages: unread numbers of 3, 0 and 5 give a total of 2.
    response.json({ total: listFor(id).filter(({ unread }) => unread[id]).length });
  });

  routes.post('/conversation/pair', (request, response) => {
    const { id } = needViewer(world, request);
    // Only the first id of a list is used; the 0 stands in for an empty list.
    const [otherId = 0] = idsIn(request.body.targetUserId);
    response.json(showConversation(world, groups.openPair(world, id, otherId), id));
  });

  routes.post('/conversation/group', (request, response) => {
    const { id } = needViewer(world, request);
    const group = groups.openGroup(world, id, idsIn(request.body.targetUserId));
    response.json(showConversation(world, group, id));
  });

  routes.post('/conversation/rename', (request, response) => {
    const { conversationCode, newName } = request.body;
    // Arguments are worked out before the call, so needViewer can refuse before anything is
    // renamed. The routes below that call it inside the arguments rely on the same.
    groups.renameGroup(world, text(conversationCode), needViewer(world, request).id, text(newName));
    response.json({});
  });

  routes.post('/conversation/member/add', (request, response) => {
    const { id } = needViewer(world, request);
    const { conversationCode, userIds } = request.body;
    const group = groups.addMembers(world, text(conversationCode), id, idsIn(userIds));
    response.json(showConversation(world, group, id));
  });

  routes.post('/conversation/member/remove', (request, response) => {
    const { conversationCode, userId } = request.body;
    groups.removeMember(world, text(conversationCode), needViewer(world, request).id, Number(userId));
    response.json({});
  });

  routes.post('/conversation/admin/transfer', (request, response) => {
    const { conversationCode, userId } = request.body;
    groups.changeAdmin(world, text(conversationCode), needViewer(world, request).id, Number(userId));
    response.json({});
  });

  routes.patch('/conversation/:code/avatar-group', (request, response) => {
    const { params, body } = request;
    const address = text(body.conversationAvatar?.urlTiny);
    groups.changeGroupPicture(world, params.code, needViewer(world, request).id, address);
    response.json({});
  });

  routes.post('/conversation/:code/notification', (request, response) => {
    const { id } = needViewer(world, request);
    const conversation = needConversation(world, request.params.code, id);
    // The viewer is taken out first and put back only for muting, so asking twice adds no second
    // entry: [4, 9] muted again by 9 stays [4, 9]. A missing receiveNotification counts as muting.
    const others = conversation.mutedIds.filter((each) => each !== id);
    conversation.mutedIds = request.body.receiveNotification ? others : [...others, id];
    response.json({});
  });

  routes.delete('/conversation/:code', (request, response) => {
    const { params, body } = request;
    // Only a real true clears both sides; the text "true" clears the viewer's side alone.
    const isBothSide = body.isDeleteBothSide === true;
    groups.clearConversation(world, params.code, needViewer(world, request).id, isBothSide);
    response.json({});
  });

  routes.get('/conversation/:code/users-group', (request, response) => {
    const { id } = needViewer(world, request);
    const conversation = needConversation(world, request.params.code, id);
    // Names are matched before paging, so the offset counts matches and not members.
    const found = conversation.memberIds
      .map((memberId) => showParticipant(world, conversation, memberId, id))
      .filter(({ name }) => matches(name, text(request.query.q)));
    response.json(page(found, { offset: Number(request.query.offset ?? 0) }).data);
  });
}
