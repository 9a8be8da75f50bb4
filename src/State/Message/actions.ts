import { createAction } from '@reduxjs/toolkit';

import type { BLOCK_MESSAGE_STATUS, MESSAGE_STATUS } from '@/Config/messages';
import type { MediaItem } from '@/Utils/mediaItem';

import type { Callback } from '../routine';
import type {
  ConversationRecord,
  MemberRecord,
  MessageReaderRecord,
  MessageRecord,
  StoredMedia,
} from './records';
import { getUnderway } from './underway';

type InConversation = { conversationCode: string };
type OfMessage = { messageId: string };
type Member = InConversation & { userId: number; userName: string };

/** `lastTs` is the time of the last conversation that is held, for the page after it. */
type Conversations = {
  lastTs?: string;
  /** Fills the list of what was found; the conversations themselves stay. */
  keyword?: string;
  /** The user has pulled the list. Otherwise a first page leaves those of further pages in their place. */
  isRefresh?: boolean;
};
/** A page before `lastId`, or all from the newest down to `toId`; the newest without these. */
type Messages = InConversation & { lastId?: string; toId?: string };
type Members = InConversation & { q?: string; offset?: number };
type Readers = OfMessage & { offset?: number };
/** `lastTs` is the time of the last entry that is held, for the page after it. */
type MediaStore = InConversation & { lastTs?: string };

/** Somebody who is writing, as the socket names them. */
export type TypingUser = { id: number; name?: string | null; avatarURL?: string };
/** What stands in the message box of a conversation. */
export type InputBackup = { replyMessage?: MessageRecord; text?: string };

const on = <Payload = void>(name: string) => createAction<Payload>(`Message/${name}`);

export const MessageActions = {
  getConversationsRequest: on<Conversations & Callback>('getConversationsRequest'),
  /** `gone` names those that the service has no longer. */
  getConversationsSuccess: on<Conversations & { conversations: ConversationRecord[]; gone?: string[] }>(
    'getConversationsSuccess',
  ),

  /** Shown at once; a failure takes it back. */
  changeNotifyStatusRequest: on<InConversation & { receiveNotification: boolean } & Callback>(
    'changeNotifyStatusRequest',
  ),

  deleteConversationRequest: on<InConversation & { isDeleteBothSide?: boolean } & Callback>(
    'deleteConversationRequest',
  ),
  deleteConversationSuccess: on<InConversation>('deleteConversationSuccess'),
  /** Removes its messages; the conversation stays. */
  deleteAllMessagesBy: on<InConversation>('deleteAllMessagesBy'),

  renameConversationRequest: on<InConversation & { newName: string; userName: string } & Callback>(
    'renameConversationRequest',
  ),
  renameConversationSuccess: on<InConversation & { newName?: string }>('renameConversationSuccess'),

  /** One user makes a pair, more a group. The callback gets the conversation's code. */
  createConversationRequest: on<{ targetUserIds: number[] } & Callback<string>>('createConversationRequest'),
  createConversationSuccess: on<{ conversation: ConversationRecord }>('createConversationSuccess'),

  /** Counts conversations, not messages. */
  getUnreadMessageTotalRequest: on<Callback | undefined>('getUnreadMessageTotalRequest'),
  getUnreadMessageTotalSuccess: on<{ count?: number }>('getUnreadMessageTotalSuccess'),
  /** Names all conversations with that user. */
  updateUserStatus: on<{ conversationCode?: string[]; isOnline?: boolean }>('updateUserStatus'),

  getMessageMembersRequest: on<Members & Callback>('getMessageMembersRequest'),
  getMessageMembersSuccess: on<Members & { members: MemberRecord[] }>('getMessageMembersSuccess'),
  getMessageMembersFailure: on<Members>('getMessageMembersFailure'),

  /** Hands the signed-in user's role on to this one. */
  changeGroupAdminRequest: on<Member & Callback>('changeGroupAdminRequest'),
  changeGroupAdminSuccess: on<Member>('changeGroupAdminSuccess'),

  removeMemberFromGroupRequest: on<Member & Callback>('removeMemberFromGroupRequest'),
  removeMemberFromGroupSuccess: on<Member & { isLeaveGroup: boolean }>('removeMemberFromGroupSuccess'),

  uploadGroupAvatarRequest: on<InConversation & { media: MediaItem } & Callback>('uploadGroupAvatarRequest'),
  uploadGroupAvatarSuccess: on<
    InConversation & { conversationAvatar: { urlBlur?: string; urlTiny?: string } }
  >('uploadGroupAvatarSuccess'),

  addMemberRequest: on<InConversation & { userIds: number[]; userNames: string[] } & Callback>(
    'addMemberRequest',
  ),
  addMemberSuccess: on<{ conversation: ConversationRecord }>('addMemberSuccess'),

  /** With `controller` the caller can abort what may take long. */
  getMessagesRequest: on<Messages & { controller?: AbortController } & Callback>('getMessagesRequest'),
  /** `newestBefore` is the time of the newest message that was held when the page was asked for, `line` that line. */
  getMessagesSuccess: on<Messages & { messages: MessageRecord[]; newestBefore?: string; line?: number }>(
    'getMessagesSuccess',
  ),
  getMessagesFailure: on<Messages>('getMessagesFailure'),
  /** The newest page is there for whoever reads back, as soon as they are down again. */
  keepNewestPage: on<InConversation & { messages: MessageRecord[]; newestBefore?: string; line?: number }>(
    'keepNewestPage',
  ),
  /** There is a new line to the message service. */
  beginLine: on('beginLine'),
  noteReadingBack: on<InConversation & { isReadingBack: boolean }>('noteReadingBack'),

  updateOrSaveMessage: on<{
    targetMessage: MessageRecord;
    onlyUpdateIfExist?: boolean;
    shouldIncreaseUnread?: boolean;
  }>('updateOrSaveMessage'),
  /** `isOwn`: by the signed-in user. */
  updateReadMessage: on<InConversation & OfMessage & { userId: number; isOwn?: boolean }>(
    'updateReadMessage',
  ),
  updateMessageStatus: on<InConversation & OfMessage & { status: MESSAGE_STATUS }>('updateMessageStatus'),
  updateBlockMessageStatus: on<InConversation & { blockMessage: BLOCK_MESSAGE_STATUS }>(
    'updateBlockMessageStatus',
  ),
  /** `isDeleteLocal` for a message that never reached the server. */
  deleteMessageRequest: on<InConversation & OfMessage & { isDeleteLocal?: boolean } & Callback>(
    'deleteMessageRequest',
  ),
  /** Without `emoticonId` the reaction is taken back. Shown at once; a failure undoes it. */
  reactMessageRequest: on<OfMessage & { emoticonId?: string } & Callback>('reactMessageRequest'),
  /** Messages that have been on their way for too long become failures. */
  verifyMessages: createAction('Message/verifyMessages', ({ conversationCode }: InConversation) => ({
    payload: { conversationCode, now: Date.now(), underway: getUnderway() },
  })),
  backupInputRequest: on<InConversation & { backupInput: InputBackup } & Callback>('backupInputRequest'),
  onSomeoneStartTypingFromSocket: on<InConversation & { user: TypingUser }>('onSomeoneStartTypingFromSocket'),
  onSomeoneStopTypingFromSocket: on<InConversation & { user: TypingUser }>('onSomeoneStopTypingFromSocket'),

  getMessageReadersRequest: on<Readers & Callback>('getMessageReadersRequest'),
  getMessageReadersSuccess: on<Readers & { data: MessageReaderRecord[]; total: number }>(
    'getMessageReadersSuccess',
  ),
  getMessageReadersFailure: on<Readers>('getMessageReadersFailure'),

  getImageStoreRequest: on<MediaStore & Callback>('getImageStoreRequest'),
  getImageStoreSuccess: on<MediaStore & { data: StoredMedia[] }>('getImageStoreSuccess'),
  getImageStoreFailure: on<MediaStore>('getImageStoreFailure'),
  getVideoStoreRequest: on<MediaStore & Callback>('getVideoStoreRequest'),
  getVideoStoreSuccess: on<MediaStore & { data: StoredMedia[] }>('getVideoStoreSuccess'),
  getVideoStoreFailure: on<MediaStore>('getVideoStoreFailure'),
  getLinkStoreRequest: on<MediaStore & Callback>('getLinkStoreRequest'),
  getLinkStoreSuccess: on<MediaStore & { data: MessageRecord[] }>('getLinkStoreSuccess'),
  getLinkStoreFailure: on<MediaStore>('getLinkStoreFailure'),
};
