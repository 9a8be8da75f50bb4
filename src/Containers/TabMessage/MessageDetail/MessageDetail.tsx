import { Image, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Images } from '@/Themes';

import type { Props } from '.';
import { BlockMessageButton } from './components/BlockMessageButton';
import { Header } from './components/Header';
import { MessageInput } from './components/MessageInput';
import { MessageList } from './components/MessageList';
import { useMessageDetailLogic } from './MessageDetail.logic';
import { useStyles } from './MessageDetail.styles';
import { useContentLayout } from './useContentLayout';

/** One conversation. */
export const MessageDetail = withMemo((props: Props) => {
  const { styles, isDarkMode } = useStyles();
  const logic = useMessageDetailLogic(props);
  const { conversation, blockStatus } = props;
  const { handlers, conversationCode, isBlocked, isSystem, isPair, isReplyingSharedValue, sharedTranslateY } =
    logic;
  const contentLayout = useContentLayout({ ...logic, isDarkMode });

  return (
    <View style={styles.screen}>
      <Image
        source={isDarkMode ? Images.darkModeParloBackground : Images.parloBackground}
        style={styles.picture}
        alt=""
      />
      <Animated.View style={[styles.content, isSystem && styles.systemContent, contentLayout]}>
        <MessageList {...logic} loading={props.loading} refreshing={props.refreshing} />
        {!!conversation && !isSystem && !isBlocked && !logic.isGone && (
          <MessageInput
            ref={logic.messageInputRef}
            conversationCode={conversationCode}
            onSendTextMessage={handlers.ON_SEND_TEXT_MESSAGE}
            onSendMediaMessage={handlers.ON_SEND_MEDIA_MESSAGE}
            onSendStickerMessage={handlers.ON_SEND_STICKER_MESSAGE}
            onTyping={handlers.ON_TYPING}
            isReplyingSharedValue={isReplyingSharedValue}
            sharedTranslateY={sharedTranslateY}
            scrollFloatingButtonRef={logic.scrollFloatingButtonRef}
            scrollToTop={handlers.SCROLL_TO_TOP}
            scrollToMessage={handlers.SCROLL_TO_MESSAGE}
            onContainerInputLayout={handlers.ON_CONTAINER_INPUT_LAYOUT}
          />
        )}
      </Animated.View>
      {isPair && isBlocked && (
        <BlockMessageButton blockStatus={blockStatus} targetUserId={conversation?.targetUserId} />
      )}
      <Header
        conversation={conversation}
        isUnknown={props.loadingConversations || !!logic.failed}
        onPressAvatar={handlers.ON_NAVIGATE_TO_MENU}
      />
      {logic.renderModalActionSheet()}
    </View>
  );
});
