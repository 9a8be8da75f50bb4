import { View } from 'react-native';

import { ConversationAvatar } from '@/Components/ConversationAvatar';
import { KivIcon } from '@/Components/KivIcon';
import { KivImage } from '@/Components/KivImage';
import { KivSwipeable } from '@/Components/KivSwipeable';
import { KivText } from '@/Components/KivText';
import { NumberBadge } from '@/Components/NumberBadge';
import { TouchableScale } from '@/Components/TouchableScale';
import { CONVERSATION_TYPE } from '@/Config/messages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { getConversationName } from '@/State/Message';
import { Images, Size, TEXT_TYPE } from '@/Themes';
import { formatConversationTimeList } from '@/Utils/relativeTimes';

import { getStatusIcon } from '@/Containers/TabMessage/components/statusIcon';
import type { Props } from '.';
import { useConversationItemLogic } from './ConversationItem.logic';
import { ACTIONS_WIDTH, useStyles } from './ConversationItem.styles';
import { getNotifyLabel, SwipeActions } from './SwipeActions';

/** A conversation in the list. Swiped aside it can be muted and deleted. */
export const ConversationItemView = withMemo((props: Props) => {
  const { styles, dynamicColors } = useStyles();
  const { conversation, lastMessageText, unsentStatus } = props;
  const { swipeableRef, handlers } = useConversationItemLogic(props);
  const { conversationCode, conversationType, targetIsReady, receiveNotification, totalUnread } =
    conversation;
  const isSystem = conversationType === CONVERSATION_TYPE.SYSTEM;
  const isUnread = totalUnread > 0;

  return (
    <KivSwipeable
      ref={swipeableRef}
      index={conversationCode}
      enabled={!isSystem}
      actionsWidth={ACTIONS_WIDTH}
      renderRightActions={() => (
        <SwipeActions
          receiveNotification={receiveNotification}
          onChangeNotifyStatus={handlers.ON_CHANGE_NOTIFY_STATUS}
          onDelete={handlers.ON_SHOW_DELETE_OPTIONS}
        />
      )}
    >
      <TouchableScale
        minScale={0.95}
        style={styles.row}
        accessibilityActions={
          isSystem
            ? undefined
            : [
                { name: 'notify', label: getNotifyLabel(receiveNotification) },
                { name: 'delete', label: t('messenger.menu.conversation.delete.label') },
              ]
        }
        onAccessibilityAction={handlers.ON_ACCESSIBILITY_ACTION}
        onPress={handlers.ON_PRESS}
      >
        <ConversationAvatar
          conversation={conversation}
          showGroupIcon
          showOnlineStatus={!isSystem && conversation.isOnline}
        />
        <View style={styles.texts}>
          <View style={styles.line}>
            <View style={styles.grow}>
              <KivText
                type={isUnread ? TEXT_TYPE.BUTTON_1 : TEXT_TYPE.TITLE_1}
                numberOfLines={1}
                style={styles.title}
              >
                {targetIsReady ? getConversationName(conversation) : t('common.user.not.available')}
              </KivText>
              {!!conversation.label?.first1000 && <KivImage source={Images.yellowTick} style={styles.tick} />}
            </View>
            {targetIsReady && !receiveNotification && (
              <KivIcon name="notification-off" size={Size.width14} color={dynamicColors.gray} />
            )}
            {targetIsReady && (
              <KivText type={TEXT_TYPE.TIPS_2} color={dynamicColors.gray}>
                {formatConversationTimeList(conversation.updatedAt)}
              </KivText>
            )}
          </View>
          <View style={styles.line}>
            <KivText
              type={isUnread ? TEXT_TYPE.TAG : TEXT_TYPE.BODY_2}
              color={isUnread ? dynamicColors.black : dynamicColors.gray}
              numberOfLines={1}
              style={styles.lastMessage}
            >
              {lastMessageText || t('common.there.are.no.messages.yet')}
            </KivText>
            {unsentStatus && <KivIcon {...getStatusIcon(unsentStatus, false)} />}
            {isUnread && <NumberBadge value={totalUnread} />}
          </View>
        </View>
      </TouchableScale>
    </KivSwipeable>
  );
});
