import { unbuilt } from '../unbuilt';
import { MessageActions as A } from './actions';

export const reads = [
  unbuilt(A.getConversationsRequest, A.getConversationsFailure),
  unbuilt(A.getImageStoreRequest, A.getImageStoreFailure),
  unbuilt(A.getVideoStoreRequest, A.getVideoStoreFailure),
  unbuilt(A.getLinkStoreRequest, A.getLinkStoreFailure),
  unbuilt(A.getUnreadMessageTotalRequest, A.getUnreadMessageTotalFailure),
  unbuilt(A.getMessageReadersRequest, A.getMessageReadersFailure),
  unbuilt(A.getMessageMembersRequest, A.getMessageMembersFailure),
];

export const writes = [
  unbuilt(A.changeGroupAdminRequest, A.changeGroupAdminFailure),
  unbuilt(A.uploadGroupAvatarRequest, A.uploadGroupAvatarFailure),
  unbuilt(A.createConversationRequest, A.createConversationFailure),
  unbuilt(A.reactMessageRequest, A.reactMessageFailure),
  unbuilt(A.deleteConversationRequest, A.deleteConversationFailure),
  unbuilt(A.changeNotifyStatusRequest, A.changeNotifyStatusFailure),
  unbuilt(A.renameConversationRequest, A.renameConversationFailure),
  unbuilt(A.deleteMessageRequest),
  unbuilt(A.addMemberRequest, A.addMemberFailure),
  unbuilt(A.removeMemberFromGroupRequest, A.removeMemberFromGroupFailure),
];

/** Only one runs at a time; the others are refused. */
export const pages = [unbuilt(A.getMessagesRequest, A.getMessagesFailure)];
