import type { StyleProp, ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import type { AnimatedViewStyle } from '@/Components/KivText';
import type { TextKey } from '@/Locales';
import type { MessageAttachment, MessageRecord } from '@/State/Message';
import type { StickerRecord } from '@/State/Sticker';

/** Jumps to a message, also to one that must be loaded first; `onDone` comes in every case. */
export type ScrollToMessage = (messageId: string, onDone?: () => void) => void;

/** One row of a conversation. The list is upside down: `prevItem` is the newer message, drawn below. */
export type MessageItemProps = {
  item: MessageRecord;
  prevItem?: MessageRecord;
  nextItem?: MessageRecord;
  isShowStatus: boolean;
  isReceived: boolean;
  /** The conversation is a group. */
  isShowName: boolean;
  isShowTime: boolean;
  /** Missing where nothing can be sent, since one of the two has blocked the other; so are the next two. */
  onReactMessage?: (messageId: string, emoticonId?: string) => void;
  onSelectReplyMessage?: (message: MessageRecord) => void;
  onRetryMessage?: (message: MessageRecord) => void;
  onShowReaders: (messageId: string) => void;
  onShowActionSheet: (message: MessageRecord) => void;
  onShowTime: (messageId: string) => void;
  onScrollToMessage?: ScrollToMessage;
};

export type MessageInputHandle = {
  selectReplyMessage: (message: MessageRecord) => void;
  closeKeyboardAndSticker: () => void;
};

/** The button that brings back the newest message, with a word when one has come in. */
export type ScrollButtonHandle = {
  setVisible: (visible: boolean) => void;
  setMessage: (key?: TextKey) => void;
};

export type MessageInputProps = {
  ref?: React.Ref<MessageInputHandle>;
  conversationCode: string;
  onSendTextMessage: (text: string, replyMessage?: MessageRecord) => void;
  onSendMediaMessage: (medias: MessageAttachment[], replyMessage?: MessageRecord) => void;
  onSendStickerMessage: (sticker: StickerRecord, replyMessage?: MessageRecord) => void;
  onTyping: (isTyping: boolean) => void;
  /** The input writes both: whether a message is answered, and how far the content is lifted (0 or less). */
  isReplyingSharedValue: SharedValue<boolean>;
  sharedTranslateY: SharedValue<number>;
  scrollFloatingButtonRef: React.RefObject<ScrollButtonHandle | null>;
  scrollToTop: (animated?: boolean) => void;
  scrollToMessage: ScrollToMessage;
  onContainerInputLayout: (height: number) => void;
};

/* What a row draws for each kind of message. */
type Pressable = { onLongPress?: () => void; onPress?: () => void };
type Cornered = { containerStyle?: StyleProp<ViewStyle> };

export type MessageTextHandle = { isFullText: () => boolean };
export type MessageTextProps = Pressable &
  Cornered & {
    ref?: React.Ref<MessageTextHandle>;
    initShowFullText?: boolean;
    isOwner: boolean;
    text?: string;
    messageType?: MessageRecord['messageType'];
  };
export type MessageLinkProps = Pressable & {
  item: MessageRecord;
  errorContainerStyle?: StyleProp<ViewStyle>;
};
export type MessageMediaProps = Pressable & {
  disable?: boolean;
  isOwner: boolean;
  attachments?: MessageAttachment[];
  progress?: number;
  onPressOptions?: () => void;
  imageBackgroundColor?: string;
};
export type MessagePostProps = Pressable & { postId: number };
export type MessageReplyProps = Pressable &
  Cornered & { message: MessageRecord; isOwner: boolean; onScrollToMessage?: ScrollToMessage };
export type MessageStickerProps = Pressable & { attachments?: MessageAttachment[] };
export type MessageNotificationProps = { message: MessageRecord };
export type MessageDeletedProps = Pressable & Cornered & { isOwner: boolean };
export type MessageReaderProps = {
  readerIds?: number[];
  isOwner: boolean;
  onShowReaders: (messageId: string) => void;
  messageId: string;
};
export type ReactionBadgeProps = Pressable & {
  item: MessageRecord;
  onOpenReactionStatistic: () => void;
  containerStyle?: AnimatedViewStyle;
};
