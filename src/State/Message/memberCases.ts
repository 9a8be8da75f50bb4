import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { MESSAGE_TYPE } from '@/Config/messages';

import { keyedList } from '../keyedList';
import { MessageActions as A } from './actions';
import { formatMember } from './conversationFormatters';
import { listOf } from './fields';
import type { ConversationRecord, MemberRecord, MessageRecord } from './records';
import { changeConversation, findRecords, removeConversation, type MessageState } from './state';

const members = keyedList<MessageState, MemberRecord>({
  list: 'jsonMembers',
  loading: 'loadingMembers',
  refreshing: 'refreshingMembers',
});

type Request = { q?: string; offset?: number };
const isOfAll = ({ q = '', offset }: Request) => !offset && !q.trim();

const markAdmin = (list: MemberRecord[] = [], adminId?: number) => {
  for (const member of list) member.isAdmin = member.userId === adminId || undefined;
};

/** What others have done with the members of a group, as its messages tell. */
export const noteMembers = (group: ConversationRecord, { messageType, userId, data }: MessageRecord) => {
  const { members = [] } = group;
  const users = listOf(data?.users);
  const without = (ids: (number | undefined)[]) => members.filter(({ id }) => !ids.includes(id));
  if (messageType === MESSAGE_TYPE.ASSIGN_ADMIN) markAdmin(members, users[0]?.id);
  if (messageType === MESSAGE_TYPE.LEAVE_GROUP) group.members = without([userId]);
  if (messageType === MESSAGE_TYPE.REMOVE_USER) group.members = without(users.map(({ id }) => id));
  if (messageType === MESSAGE_TYPE.ADD_USER) {
    const added = users.filter((user) => !members.some(({ id }) => id === user.id));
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
      if (!cached || !isOfAll(payload)) return;
      state.jsonMembers[code] = cached;
      state.memberKeywords[code] = '';
    })
    .addCase(A.getMessageMembersSuccess, (state, { payload }) => {
      const { conversationCode: code, offset, members: data } = payload;
      members.success(state, code, { isFirst: !offset, data });
      state.memberKeywords[code] = payload.q?.trim() ?? '';
      if (isOfAll(payload)) state.jsonCachedMembers[code] = data;
    })
    .addCase(A.getMessageMembersFailure, (state, { payload }) =>
      members.failure(state, payload.conversationCode),
    )

    .addCase(A.addMemberSuccess, (state, { payload: { conversation } }) =>
      changeConversation(state, conversation.conversationCode, conversation),
    )
    .addCase(A.changeGroupAdminSuccess, (state, { payload: { conversationCode: code, userId } }) => {
      changeConversation(state, code, { isAdmin: false });
      markAdmin(state.jsonMembers[code], userId);
      markAdmin(state.jsonCachedMembers[code], userId);
      for (const conversation of findRecords(state, code)) markAdmin(conversation.members, userId);
    })
    .addCase(A.removeMemberFromGroupSuccess, (state, { payload }) => {
      const { conversationCode: code, userId, isLeaveGroup } = payload;
      if (isLeaveGroup) return removeConversation(state, code);
      const isOther = ({ id }: MemberRecord) => id !== userId;
      for (const lists of [state.jsonMembers, state.jsonCachedMembers])
        if (lists[code]) lists[code] = lists[code].filter(isOther);
      for (const conversation of findRecords(state, code))
        conversation.members = conversation.members?.filter(isOther);
    })
    .addCase(A.uploadGroupAvatarSuccess, (state, { payload: { conversationCode, conversationAvatar } }) =>
      changeConversation(state, conversationCode, {
        conversationAvatarBlur: conversationAvatar.urlBlur,
        conversationAvatarTiny: conversationAvatar.urlTiny,
      }),
    );
