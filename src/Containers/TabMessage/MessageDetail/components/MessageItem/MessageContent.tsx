import type { Ref } from 'react';
import { View } from 'react-native';

import { MESSAGE_TYPE } from '@/Config/messages';
import type { MessageRecord } from '@/State/Message';
import { Colors } from '@/Themes';

import type { MessageTextHandle, ScrollToMessage } from '@/Containers/TabMessage/MessageDetail/types';
import { MessageDeleted } from '../MessageDeleted';
import { MessageLink } from '../MessageLink';
import { MessageMedia } from '../MessageMedia';
import { MessageNotification } from '../MessageNotification';
import { MessagePost } from '../MessagePost';
import { MessageReply } from '../MessageReply';
import { MessageSticker } from '../MessageSticker';
import { MessageText } from '../MessageText';
import { ReactionBadge } from '../ReactionBadge';
import { getRoundCorners } from './corners';
import type { MessageFacts } from './facts';
import { useStyles } from './MessageItem.styles';
import { MessageTitle } from './MessageTitle';

type Props = {
  item: MessageRecord;
  facts: MessageFacts;
  isOwner: boolean;
  currentUserId?: number | null;
  onLongPress: () => void;
  onPress: () => void;
  onPressOptions: () => void;
  onOpenReactionStatistic: () => void;
  onScrollToMessage?: ScrollToMessage;
  /** Tells whether the text is unfolded. The overlay of actions gives none. */
  textRef?: Ref<MessageTextHandle>;
  /** Drawn by the overlay of actions, in the place of the row's own. */
  isCopy?: boolean;
  initShowFullText?: boolean;
};

function Body({ item, facts, isOwner, ...props }: Props) {
  const { onLongPress, onPress, isCopy } = props;
  const { messageType, attachments, postId, message } = item;
  const { styles } = useStyles();
  const { top, bottom } = getRoundCorners(isOwner, facts);
  const containerStyle = [{ ...top, ...bottom }, isCopy && !isOwner && styles.opaque];

  if (facts.isNotification) return <MessageNotification message={item} />;
  switch (messageType) {
    case MESSAGE_TYPE.DELETED:
      return <MessageDeleted isOwner={isOwner} containerStyle={containerStyle} onPress={onPress} />;
    case MESSAGE_TYPE.SHARE_POST:
      return typeof postId === 'number' ? <MessagePost postId={postId} onLongPress={onLongPress} /> : null;
    case MESSAGE_TYPE.LINK:
      return <MessageLink item={item} errorContainerStyle={containerStyle} onLongPress={onLongPress} />;
    case MESSAGE_TYPE.MEDIA:
      return (
        <MessageMedia
          disable={facts.disableMedia}
          isOwner={isOwner}
          attachments={attachments}
          progress={item.uploadMediaProgress}
          onLongPress={onLongPress}
          onPressOptions={props.onPressOptions}
          {...(isCopy && { imageBackgroundColor: Colors.white })}
        />
      );
    case MESSAGE_TYPE.STICKER:
      return <MessageSticker attachments={attachments} onLongPress={onLongPress} onPress={onPress} />;
    case MESSAGE_TYPE.SIMPLE:
    case MESSAGE_TYPE.SYSTEM:
      return (
        <MessageText
          ref={props.textRef}
          initShowFullText={props.initShowFullText}
          isOwner={isOwner}
          text={message}
          messageType={messageType}
          containerStyle={containerStyle}
          onLongPress={onLongPress}
          onPress={onPress}
        />
      );
    default:
      return null;
  }
}

/** What a message says, with its title, the message that it answers and its reactions. */
export function MessageContent(props: Props) {
  const { styles } = useStyles();
  const { item, facts, isOwner, onLongPress } = props;
  const replied = item.data?.replyingMessage;
  const isMedia = item.messageType === MESSAGE_TYPE.MEDIA;
  return (
    <View style={[styles.column, !isOwner && styles.columnOfOther]}>
      <MessageTitle item={item} facts={facts} currentUserId={props.currentUserId} />
      {facts.isReply && !facts.isDeleted && (
        <MessageReply
          message={replied as MessageRecord}
          isOwner={isOwner}
          containerStyle={getRoundCorners(isOwner, facts).top}
          onLongPress={onLongPress}
          onScrollToMessage={props.onScrollToMessage}
        />
      )}
      <View style={[styles.body, isOwner && styles.ownBody, facts.hasBadge && styles.bodyWithBadge]}>
        <Body {...props} />
        {facts.hasBadge && (
          <>
            <View style={styles.roomForBadge} />
            <ReactionBadge
              item={item}
              containerStyle={[styles.badge, isMedia && styles.badgeOnMedia]}
              onLongPress={onLongPress}
              onOpenReactionStatistic={props.onOpenReactionStatistic}
            />
          </>
        )}
      </View>
    </View>
  );
}
