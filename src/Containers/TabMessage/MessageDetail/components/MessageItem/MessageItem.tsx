import { Pressable, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { MessageAvatar } from '@/Components/MessageAvatar';
import { MESSAGE_TYPE } from '@/Config/messages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Size, TEXT_TYPE } from '@/Themes';
import { getThumbnailAvatarURL } from '@/Utils/mediaSource';

import { getStatusIcon } from '@/Containers/TabMessage/components/statusIcon';
import { MessageReader } from '../MessageReader';
import { ErrorBar } from './ErrorBar';
import { HideUnderCopy } from './HideUnderCopy';
import { MessageContent } from './MessageContent';
import { useMessageItemLogic, type MessageItemViewProps } from './MessageItem.logic';
import { useStyles } from './MessageItem.styles';
import { formatCreatedAt, formatGeneralDay } from './times';
import { useActionOverlay } from './useActionOverlay';

/** One message of a conversation, with everything around it. */
export const MessageItem = withMemo((props: MessageItemViewProps) => {
  const { styles } = useStyles();
  const { item, isOwnerMessage, isShowStatus, isReceived, isShowTime, currentUserId } = props;
  const { facts, handlers, textRef } = useMessageItemLogic(props);
  const { isNotification, isSameDateWithNextMessage, isShowShortTitle, hasBadge } = facts;

  const content = {
    item,
    facts,
    currentUserId,
    isOwner: isOwnerMessage,
    onPress: handlers.ON_SHOW_TIME,
    onPressOptions: handlers.ON_SHOW_ACTION_SHEET,
    onOpenReactionStatistic: handlers.ON_OPEN_REACTION_STATISTIC,
    onScrollToMessage: props.onScrollToMessage,
  };
  const { contentRef, animatedContent, hiding, ON_LONG_PRESS, ON_RELEASE } = useActionOverlay({
    props,
    handlers,
    canAct: facts.canAct,
    renderCopy: () => (
      <MessageContent
        {...content}
        isCopy
        initShowFullText={textRef.current?.isFullText()}
        onLongPress={ON_LONG_PRESS}
      />
    ),
  });

  // What cannot be held leaves its presses to the list.
  const isPlain = isNotification || facts.isDeleted;
  const Content = isPlain ? View : Pressable;
  const press = !isPlain && { accessible: false, tabIndex: -1 as const, onLongPress: ON_LONG_PRESS };
  const statusIcon = getStatusIcon(item.status, isReceived);
  const showsTime = isShowTime && isSameDateWithNextMessage;
  const beginsRun = !facts.isSameOwnerWithNextMessage && !isNotification;
  const day = isSameDateWithNextMessage ? '' : formatGeneralDay(item.createdAt);
  const fadeIn = FadeIn.duration(800);

  return (
    <View
      style={[
        styles.row,
        (beginsRun || isShowShortTitle) && !showsTime && styles.spaceAbove,
        isShowShortTitle && !facts.isFirstMessage && styles.spaceBelow,
      ]}
    >
      <View style={[styles.line, isOwnerMessage && styles.ownLine, isNotification && styles.noticeLine]}>
        {!isOwnerMessage &&
          !isNotification &&
          (facts.isHideAvatar ? (
            <View style={styles.avatar} />
          ) : (
            <MessageAvatar
              source={item.ownerMessage?.urlBackground || getThumbnailAvatarURL(item.userId ?? '')}
              style={styles.avatar}
              containerStyle={hasBadge && styles.overBadge}
              onPress={handlers.ON_NAVIGATE_PROFILE}
            />
          ))}
        <Animated.View
          ref={contentRef}
          collapsable={false}
          style={[styles.content, animatedContent]}
          onTouchEnd={ON_RELEASE}
        >
          {hiding && <HideUnderCopy {...hiding} />}
          <Content style={styles.content} {...press}>
            <MessageContent {...content} textRef={textRef} onLongPress={ON_LONG_PRESS} />
            {isOwnerMessage && isShowStatus && !isNotification && (
              <KivIcon
                {...statusIcon}
                style={{
                  marginBottom:
                    (hasBadge ? Size.width10 : 0) +
                    (item.messageType === MESSAGE_TYPE.MEDIA ? Size.width3 : 0),
                }}
              />
            )}
          </Content>
        </Animated.View>
      </View>
      {item.messageType !== MESSAGE_TYPE.SYSTEM && (
        <MessageReader
          readerIds={item.readUserIds}
          isOwner={isOwnerMessage}
          onShowReaders={props.onShowReaders}
          messageId={item.id}
        />
      )}
      {facts.isMessageError && (
        <ErrorBar
          inset={statusIcon.size + Size.width10}
          onRetry={props.onRetryMessage && handlers.ON_RETRY_MESSAGE}
          onDelete={handlers.ON_DELETE_LOCAL_MESSAGE}
        />
      )}
      {!isNotification && showsTime && (
        <KivText type={TEXT_TYPE.BUTTON_2} entering={fadeIn} style={[styles.time, styles.sentAt]}>
          {formatCreatedAt(item.createdAt)}
        </KivText>
      )}
      {!isNotification && !!day && (
        <KivText type={TEXT_TYPE.BUTTON_2} entering={fadeIn} style={[styles.time, styles.day]}>
          {day}
        </KivText>
      )}
    </View>
  );
});
