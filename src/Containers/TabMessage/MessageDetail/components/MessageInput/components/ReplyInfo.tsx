/*
 * Shows the message being answered as a strip with LeftInfo, the name of its sender, one line of
 * its text and a cancel button. Pressing LeftInfo or the text calls showMessage from
 * useQuotePress, and a loading sign shows while isJumping is true. Cancelling only calls the
 * parent, which holds the chosen message.
 */
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { Loading } from '@/Components/Loading';
import { MESSAGE_TYPE } from '@/Config/messages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { getReplyMessageText, type MessageRecord } from '@/State/Message';
import { Colors, Size, TEXT_TYPE } from '@/Themes';
import { getCurrentUserId } from '@/Utils/currentUser';

import { LeftInfo } from '@/Containers/TabMessage/components/LeftInfo';
import type { ScrollToMessage } from '@/Containers/TabMessage/MessageDetail/types';
import { useQuotePress } from '@/Containers/TabMessage/MessageDetail/useQuotePress';
import { useStyles } from '../MessageInput.styles';

type Props = { message: MessageRecord; onCancelReply: () => void; scrollToMessage: ScrollToMessage };

/** Above the text field: the message that is being answered. */
export const ReplyInfo = withMemo(({ message, onCancelReply, scrollToMessage }: Props) => {
  const { styles, dynamicColors } = useStyles();
  const { id, userId, userName, ownerMessage, messageType } = message;
  // Without the first check, a message with no userId would count as one's own whenever the
  // current id is undefined too.
  const isOwn = !!userId && userId === getCurrentUserId();
  const { isJumping, showMessage } = useQuotePress(id, scrollToMessage);

  // One's own message gets a wording without a name. For others the name is taken from
  // ownerMessage, then userName, then left empty; pressing it opens the profile only if there is a
  // userId. The cancel button is a square of 44 around a much smaller circle, so it is easier to
  // hit than it looks.
  return (
    <View style={styles.reply}>
      <LeftInfo message={message} onPress={showMessage} />
      <View style={styles.replyTexts}>
        <KivText numberOfLines={1}>
          <KivIcon name="turn-left" size={Size.width15} color={Colors.lima} />
          {` ${t(isOwn ? 'common.replying.to.yourself' : 'common.reply.to')} `}
          {!isOwn && (
            <KivText
              type={TEXT_TYPE.TITLE_1}
              color={dynamicColors.azureRadiance}
              onPress={() => userId && push(ROUTE_NAME.OTHER_PROFILE, { userId, isGoBack: true })}
            >
              {ownerMessage?.name ?? userName ?? ''}
            </KivText>
          )}
        </KivText>
        <ButtonPreventDoubleClick ignoreHitSlop onPress={showMessage}>
          <KivText
            numberOfLines={1}
            color={messageType === MESSAGE_TYPE.LINK ? dynamicColors.azureRadiance : dynamicColors.gray}
          >
            {getReplyMessageText({ message })}
          </KivText>
          <Loading isLoading={isJumping} />
        </ButtonPreventDoubleClick>
      </View>
      <ButtonPreventDoubleClick
        style={styles.cancelReply}
        accessibilityLabel={t('common.cancel')}
        onPress={onCancelReply}
      >
        <View style={styles.close}>
          <KivIcon name="x-2" size={Size.width10} />
        </View>
      </ButtonPreventDoubleClick>
    </View>
  );
});
