/*
 * Runs what a user does with conversations and groups against the service. A routine sends its
 * request, passes the answer through needData and then puts a success action, from which the
 * reducers change the state. A step that throws ends the routine before that put, so the success
 * cases never run for a failed request. changeNotifyStatus puts no success action: its request
 * action is what addNotifyStatus works from.
 */
import { put } from 'redux-saga/effects';

import { MessageServiceApi, needData } from '@/Services/rest';
import { getCurrentUserId } from '@/Utils/currentUser';

import { inTurn } from '../inTurn';
import { remove } from '../remove';
import { routine, wait } from '../routine';
import { uploadFiles } from '../uploadFiles';
import { MessageActions as A } from './actions';
import { formatConversation, formatMembers } from './conversationFormatters';

export const getMessageMembers = routine(
  A.getMessageMembersRequest,
  A.getMessageMembersFailure,
  function* (_client, { conversationCode, q, offset }) {
    // The same page goes into the success action, because the reducer needs offset to tell a first
    // page from a further one, and q to note which search the members belong to.
    const page = { conversationCode, q, offset };
    const members = formatMembers(needData(yield* wait(MessageServiceApi.getMessageMembers(page))));
    yield put(A.getMessageMembersSuccess({ ...page, members }));
  },
  ({ conversationCode }) => conversationCode,
);

const createConversation = routine(
  A.createConversationRequest,
  undefined,
  function* (_client, { targetUserIds }) {
    const answer = needData(yield* wait(MessageServiceApi.createConversation({ targetUserIds })));
    // The list shows a pair once somebody has written.
    const conversation = { ...formatConversation(answer), isAvailable: targetUserIds.length > 1 };
    // One target gives isAvailable false and two give true, so a new group shows at once.
    yield put(A.createConversationSuccess({ conversation }));
    return conversation.conversationCode;
  },
);

const changeNotifyStatus = routine(
  A.changeNotifyStatusRequest,
  undefined,
  function* (_client, { conversationCode, receiveNotification }) {
    // A function and not a running call, so that nothing is sent before inTurn calls it. If two
    // quick switches of one conversation overtook each other, the service could end up with the
    // older setting.
    const send = () => MessageServiceApi.changeNotifyStatus({ conversationCode, receiveNotification });
    needData(yield* wait(inTurn(`notices of conversation ${conversationCode}`, send)));
  },
);

const deleteConversation = routine(
  A.deleteConversationRequest,
  undefined,
  function* (_client, { conversationCode, isDeleteBothSide }) {
    const request = { conversationCode, isDeleteBothSide };
    // needData is chained to the promise itself, so an error that it throws reaches remove as a
    // rejection, just as a failed request does.
    yield* remove(MessageServiceApi.deleteConversation(request).then(needData));
    yield put(A.deleteConversationSuccess({ conversationCode }));
  },
);

const renameConversation = routine(
  A.renameConversationRequest,
  undefined,
  function* (_client, { conversationCode, newName, userName }) {
    needData(yield* wait(MessageServiceApi.renameConversation({ conversationCode, newName, userName })));
    yield put(A.renameConversationSuccess({ conversationCode, newName }));
  },
);

const uploadGroupAvatar = routine(
  A.uploadGroupAvatarRequest,
  undefined,
  function* (_client, { conversationCode, media }) {
    // The upload has to end first, since the service is given the addresses that come out of it.
    // The state gets the new picture only once the service has answered too.
    const [picture] = yield* wait(uploadFiles([media]));
    const conversationAvatar = { urlBlur: picture?.urlBlur ?? '', urlTiny: picture?.urlTiny ?? '' };
    needData(yield* wait(MessageServiceApi.updateGroupAvatar({ conversationCode, conversationAvatar })));
    yield put(A.uploadGroupAvatarSuccess({ conversationCode, conversationAvatar }));
  },
);

const addMember = routine(
  A.addMemberRequest,
  undefined,
  function* (_client, { conversationCode, userIds, userNames }) {
    const answer = needData(
      yield* wait(MessageServiceApi.addMember({ conversationCode, userIds, userNames })),
    );
    // The answer is the conversation itself, so the reducer lays it over the held record and need
    // not work out who was added.
    yield put(A.addMemberSuccess({ conversation: formatConversation(answer) }));
  },
);

const removeMember = routine(
  A.removeMemberFromGroupRequest,
  undefined,
  function* (_client, { conversationCode, userId, userName }) {
    const member = { conversationCode, userId, userName };
    needData(yield* wait(MessageServiceApi.removeMemberFromGroup(member)));
    // A user who takes out themselves leaves the group: the reducer then drops the whole
    // conversation, while for anyone else it only shortens the lists of members.
    yield put(A.removeMemberFromGroupSuccess({ ...member, isLeaveGroup: userId === getCurrentUserId() }));
  },
);

const changeGroupAdmin = routine(
  A.changeGroupAdminRequest,
  undefined,
  function* (_client, { conversationCode, userId, userName }) {
    const member = { conversationCode, userId, userName };
    needData(yield* wait(MessageServiceApi.changeGroupAdmin(member)));
    yield put(A.changeGroupAdminSuccess(member));
  },
);

/**
 * The routines above are private to this module, except getMessageMembers, so a new write has to
 * be added here to be reachable from outside.
 */
export const groupWrites = [
  createConversation,
  changeNotifyStatus,
  deleteConversation,
  renameConversation,
  uploadGroupAvatar,
  addMember,
  removeMember,
  changeGroupAdmin,
];
