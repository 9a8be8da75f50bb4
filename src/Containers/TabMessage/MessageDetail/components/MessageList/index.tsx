import { useCallback } from 'react';
import { View } from 'react-native';
import { FadeIn, FadeOut } from 'react-native-reanimated';

import { EmptyState } from '@/Components/EmptyState';
import { KivList, type KivListRow } from '@/Components/KivList';
import { Loading } from '@/Components/Loading';
import { useIsNoticeShown } from '@/Components/NetworkNotice/isNoticeShown';
import { PagesFailure } from '@/Components/PagedList/PagesFailure';
import { MESSAGE_TYPE } from '@/Config/messages';
import { IS_ANDROID } from '@/Constants/platform';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { MessageRecord } from '@/State/Message';
import { Images, Metrics, Size, TEXT_TYPE } from '@/Themes';

import type { Logic } from '@/Containers/TabMessage/MessageDetail/MessageDetail.logic';
import { getMessageKey } from '@/Containers/TabMessage/MessageDetail/messageRules';
import { MessageTyping } from '../MessageTyping';
import { MessageRow } from './MessageRow';
import { useStyles } from './styles';

type Props = Logic & { loading: boolean; refreshing: boolean };

/** As high as the notice of a lost network, with the gap under it. */
const NOTICE = 64;
const KEEP_PLACE = { minIndexForVisible: 0 };

/** The messages, upside down: the list begins with the newest, at the bottom. */
export const MessageList = withMemo((props: Props) => {
  const { styles, isDarkMode, dynamicColors } = useStyles();
  const { handlers, messagesToShow, isNearOnTop, isCut, isSystem, isGroup, failed, containerInputHeight } =
    props;
  const { isBlocked, messageIsSeenIndex, messageIsReceivedIndex, messageIdToShowTime } = props;

  const renderMessageItem = useCallback(
    ({ item, index, prevItem, nextItem }: KivListRow<MessageRecord>) => (
      <MessageRow
        onPressBeside={handlers.ON_PRESS_ROW}
        item={item}
        prevItem={prevItem}
        nextItem={nextItem}
        isShowStatus={messageIsSeenIndex < 0 || index < messageIsSeenIndex}
        isReceived={
          (messageIsReceivedIndex >= 0 && index >= messageIsReceivedIndex) || item.status === 'RECEIVED'
        }
        isShowName={isGroup}
        isShowTime={!!messageIdToShowTime && messageIdToShowTime === item.id}
        onReactMessage={isBlocked ? undefined : handlers.ON_REACT_MESSAGE}
        onSelectReplyMessage={isBlocked ? undefined : handlers.ON_SELECT_REPLY_MESSAGE}
        onShowReaders={handlers.ON_SHOW_READERS}
        onRetryMessage={isBlocked ? undefined : handlers.ON_RETRY_MESSAGE}
        onShowActionSheet={handlers.ON_SHOW_ACTION_SHEET}
        onShowTime={handlers.ON_SHOW_TIME}
        onScrollToMessage={
          item.data?.replyingMessage && item.messageType !== MESSAGE_TYPE.DELETED
            ? handlers.SCROLL_TO_MESSAGE
            : undefined
        }
      />
    ),
    // oxlint-disable-next-line react/exhaustive-deps -- the handlers stay the same
    [isGroup, isBlocked, messageIsSeenIndex, messageIsReceivedIndex, messageIdToShowTime],
  );

  const failure = <PagesFailure isOffline={props.isOffline} onRetry={handlers.ON_RETRY_PAGE} />;
  const spinner = <Loading isLoading keepViewHeight style={styles.loading} />;
  const nothing = (
    <EmptyState
      image={Images.pigInRequireLogin}
      imageStyle={styles.emptyPicture}
      text={t(props.isGone ? 'messenger.conversation.gone' : 'common.message.detail.empty.description')}
      textType={TEXT_TYPE.TIPS_2}
      textStyle={[styles.emptyText, { color: dynamicColors.gray }]}
      entering={FadeIn}
      exiting={FadeOut}
    />
  );
  const getEmptyView = () => {
    if (failed) return failure;
    return props.isAnswered && !props.refreshing && !props.loading ? nothing : spinner;
  };
  const spaceForInput = isSystem || isDarkMode ? 0 : containerInputHeight;
  // Where there is no input, the notice lies as high as above the tabs.
  const spaceForNotice = useIsNoticeShown() ? NOTICE + (isSystem ? Metrics.bottomTabBarHeight : 0) : 0;
  const spaceBelow = !!(spaceForInput || spaceForNotice) && {
    paddingTop: spaceForInput + spaceForNotice + Size.width5,
  };

  return (
    <KivList
      key={props.listKey}
      ref={props.listRef}
      testID="messages"
      inverted
      data={messagesToShow}
      renderItem={renderMessageItem}
      keyExtractor={getMessageKey}
      isAnimatedList={false}
      // After a jump its goal is among the first.
      initialNumToRender={isCut ? 60 : 3}
      maxToRenderPerBatch={3}
      // Whatever comes or goes asks each row that is there anew: ten screens to either side, as is usual, are too many.
      windowSize={7}
      removeClippedSubviews={IS_ANDROID}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      scrollEventThrottle={16}
      style={styles.list}
      contentContainerStyle={[styles.rows, isSystem && styles.systemRows, spaceBelow]}
      maintainVisibleContentPosition={isNearOnTop ? undefined : KEEP_PLACE}
      onRefresh={handlers.ON_REFRESH_MESSAGES}
      onEndReached={handlers.ON_LOAD_MORE_MESSAGES}
      onLayout={handlers.ON_LIST_LAYOUT}
      onScroll={handlers.ON_LIST_SCROLL}
      onScrollToIndexFailed={handlers.ON_SCROLL_TO_INDEX_FAILED}
      ListHeaderComponent={isNearOnTop ? <MessageTyping conversationCode={props.conversationCode} /> : null}
      ListFooterComponent={
        messagesToShow.length === 0 ? null : failed === 'older' ? (
          failure
        ) : (
          <Loading isLoading={props.loading} keepViewHeight style={styles.loading} />
        )
      }
      ListEmptyComponent={<View style={styles.empty}>{getEmptyView()}</View>}
    />
  );
});
