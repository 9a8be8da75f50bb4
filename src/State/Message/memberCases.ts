/*
 * Keeps the members of conversations, which are held in up to three places: in the conversation's
 * records, in jsonMembers as the list on show, and in jsonCachedMembers as the last first page
 * without a search. Requests and pages fill the latter two. What an admin does here and what
 * messages tell of others meet in markAdmin and takeOut, which change all three through
 * changeMembers so that they do not drift apart.
 */
import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { MESSAGE_TYPE } from '@/Config/messages';

import { keyedList } from '../keyedList';
import { showAgain } from '../pagedList';
import { MessageActions as A } from './actions';
import { formatMember } from './conversationFormatters';
import { listOf } from './fields';
import type { MemberRecord, MessageRecord } from './records';
import { changeConversation, findRecords, removeConversation, type MessageState } from './state';

const members = keyedList<MessageState, MemberRecord>({
  list: 'jsonMembers',
  loading: 'loadingMembers',
  refreshing: 'refreshingMembers',
});

type Request = { q?: string; offset?: number };
/**
 * True for the first page of everybody. A q of blanks counts as no search, while a q of "an" or an
 * offset of 20 makes it false.
 */
const isOfAll = ({ q = '', offset }: Request) => !offset && !q.trim();

/** Changes the members of a group wherever they are held. */
const changeMembers = (
  state: MessageState,
  code: string,
  change: (members: MemberRecord[]) => MemberRecord[],
) => {
  // The places may hold different members, so change runs on each list by itself and must rely on
  // nothing but the list it is given.
  for (const group of findRecords(state, code)) group.members = change(group.members ?? []);
  // A list that is not held stays missing: an empty one in the cache would pass for a known page.
  for (const lists of [state.jsonMembers, state.jsonCachedMembers])
    if (lists[code]) lists[code] = change(lists[code]);
};

const markAdmin = (state: MessageState, code: string, adminId?: number) => {
  // The list of members now tells whether the signed-in user is the admin.
  changeConversation(state, code, { isAdmin: false });
  // Every member is written anew, so the former admin loses the mark: with members 3 and 5 and an
  // adminId of 5, 5 gets true and 3 gets undefined.
  changeMembers(state, code, (members) =>
    members.map((member) => ({ ...member, isAdmin: member.userId === adminId || undefined })),
  );
};

const takeOut = (state: MessageState, code: string, ids: (number | undefined)[]) =>
  changeMembers(state, code, (members) => members.filter(({ id }) => !ids.includes(id)));

/** What others have done with the members of a group, as its messages tell. */
export const noteMembers = (state: MessageState, message: MessageRecord) => {
  const { conversationCode: code, messageType, userId, data } = message;
  const users = listOf(data?.users);
  if (messageType === MESSAGE_TYPE.ASSIGN_ADMIN) markAdmin(state, code, users[0]?.id);
  // Who leaves is the sender of the message, whereas those who are taken out by somebody else
  // stand in its data.
  if (messageType === MESSAGE_TYPE.LEAVE_GROUP) takeOut(state, code, [userId]);
  if (messageType === MESSAGE_TYPE.REMOVE_USER)
    takeOut(
      state,
      code,
      users.map(({ id }) => id),
    );
  if (messageType === MESSAGE_TYPE.ADD_USER)
    for (const group of findRecords(state, code)) {
      const { members = [] } = group;
      // Those already there are skipped, so the same message can come twice without doubling
      // anyone: members 1 and 2 with users 2 and 3 give 1, 2 and 3.
      const added = users.filter((user) => !members.some(({ id }) => id === user.id));
      // Pages of members follow the service's order: who is new comes with them.
      group.members = [...members, ...added.map(({ id, name }) => formatMember({ userId: id, name }))];
    }
};

/** The members of a conversation, and what an admin does. */
export const addMemberCases = (builder: ActionReducerMapBuilder<MessageState>) =>
  builder
    .addCase(A.getMessageMembersRequest, (state, { payload }) => {
      const { conversationCode: code, offset } = payload;
      members.request(state, code, { isRefresh: !offset });
      const cached = state.jsonCachedMembers[code];
      // A search or a further page has to wait for the service. Only a plain first page can show
      // the cached members meanwhile, and its keyword is cleared because they belong to no search.
      if (!cached || !isOfAll(payload)) return;
      state.jsonMembers[code] = showAgain(cached);
      state.memberKeywords[code] = '';
    })
    .addCase(A.getMessageMembersSuccess, (state, { payload }) => {
      const { conversationCode: code, offset, members: data } = payload;
      members.success(state, code, { isFirst: !offset, data });
      // The keyword changes together with the list, so it tells which search the members on show
      // answer, not which was asked for last.
      state.memberKeywords[code] = payload.q?.trim() ?? '';
      // Search results and further pages stay out of the cache, or the next opening would show
      // them as the start of the full list.
      if (isOfAll(payload)) state.jsonCachedMembers[code] = data;
    })
    .addCase(A.getMessageMembersFailure, (state, { payload }) =>
      members.failure(state, payload.conversationCode),
    )

    .addCase(A.addMemberSuccess, (state, { payload: { conversation } }) =>
      changeConversation(state, conversation.conversationCode, conversation),
    )
    .addCase(A.changeGroupAdminSuccess, (state, { payload: { conversationCode, userId } }) =>
      markAdmin(state, conversationCode, userId),
    )
    .addCase(A.removeMemberFromGroupSuccess, (state, { payload }) => {
      const { conversationCode: code, userId, isLeaveGroup } = payload;
      // Someone who has left has no use for the members, so the conversation goes as a whole.
      if (isLeaveGroup) removeConversation(state, code);
      else takeOut(state, code, [userId]);
    })
    .addCase(A.uploadGroupAvatarSuccess, (state, { payload: { conversationCode, conversationAvatar } }) =>
      changeConversation(state, conversationCode, {
        conversationAvatarBlur: conversationAvatar.urlBlur,
        conversationAvatarTiny: conversationAvatar.urlTiny,
      }),
    );
