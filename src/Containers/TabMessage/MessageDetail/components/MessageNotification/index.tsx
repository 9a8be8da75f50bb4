import { KivText } from '@/Components/KivText';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { getMessageNotification } from '@/State/Message';
import { Colors, TEXT_TYPE } from '@/Themes';

import type { MessageNotificationProps } from '@/Containers/TabMessage/MessageDetail/types';

const useStyles = getStylesHook({ text: { lineHeight: 18, textAlign: 'center' } });

/** Tells what somebody did in the conversation. What has happened stays as it was, so it is drawn once. */
export const MessageNotification = withMemo(
  ({ message }: MessageNotificationProps) => {
    const { styles } = useStyles();
    return (
      <KivText type={TEXT_TYPE.TIPS_2} color={Colors.gray} style={styles.text}>
        {getMessageNotification(message)}
      </KivText>
    );
  },
  (previous, next) => previous.message.id === next.message.id,
);
