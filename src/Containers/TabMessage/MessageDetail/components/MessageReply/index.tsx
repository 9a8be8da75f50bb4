import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { Loading } from '@/Components/Loading';
import { TouchableScale } from '@/Components/TouchableScale';
import { MESSAGE_TYPE } from '@/Config/messages';
import { hasPicture, LeftInfo } from '@/Containers/TabMessage/components/LeftInfo';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Colors, TEXT_TYPE } from '@/Themes';

import type { MessageReplyProps } from '@/Containers/TabMessage/MessageDetail/types';
import { useQuotePress } from '@/Containers/TabMessage/MessageDetail/useQuotePress';
import { getQuote } from './getQuote';

/** How far the answer lies over the quote. */
const OVERLAP = 20;

const useStyles = getStylesHook({
  quote: {
    maxWidth: '100%',
    paddingHorizontal: 12,
    paddingTop: 8,
    borderRadius: 15,
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
    marginBottom: -OVERLAP,
    backgroundColor: Colors.solitude,
    dark: { backgroundColor: Colors.transparent },
  },
  ofOwner: { backgroundColor: Colors.white, dark: { backgroundColor: Colors.transparent } },
  row: { flexDirection: 'row', alignItems: 'flex-end', minWidth: 40, minHeight: 16 },
  withPicture: { height: 60 },
  text: { flexShrink: 1, lineHeight: 16, color: Colors.gray },
  link: { _color: Colors.azureRadiance },
  spacer: { height: OVERLAP + 6 },
});

/** The message that another one answers, above the answer. A press leads to it. */
export const MessageReply = withMemo((props: MessageReplyProps) => {
  const { styles } = useStyles();
  const { message, isOwner, containerStyle, onScrollToMessage, onLongPress } = props;
  const { isJumping, showMessage } = useQuotePress(message.id, onScrollToMessage);
  const { messageType } = message;
  const text = getQuote(message);

  return (
    <TouchableScale
      minScale={0.95}
      style={[styles.quote, isOwner && styles.ofOwner, containerStyle]}
      onPress={showMessage}
      onLongPress={onLongPress}
    >
      <View style={[styles.row, hasPicture({ messageType }) && styles.withPicture]}>
        {isJumping ? (
          <Loading isLoading />
        ) : (
          <>
            <LeftInfo message={message} />
            {!!text && (
              <KivText
                type={TEXT_TYPE.TIPS_2}
                numberOfLines={3}
                style={[styles.text, messageType === MESSAGE_TYPE.LINK && styles.link]}
              >
                {text}
              </KivText>
            )}
          </>
        )}
      </View>
      <View style={styles.spacer} />
    </TouchableScale>
  );
});
