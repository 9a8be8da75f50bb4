import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { t } from '@/Locales';
import type { MessageRecord } from '@/State/Message';
import { Colors, Size, TEXT_TYPE } from '@/Themes';

import type { MessageFacts } from './facts';
import { getTextReplyActionAtTop } from './labels';
import { useStyles } from './MessageItem.styles';

type Props = { item: MessageRecord; facts: MessageFacts; currentUserId?: number | null };

/** Above the content: whom it answers, that it was forwarded, or who has sent it. */
export function MessageTitle({ item, facts, currentUserId }: Props) {
  const { styles } = useStyles();
  const { isShowShortTitle, isShowName, isReply } = facts;
  if (!isShowShortTitle && !isShowName) return null;
  const name = item.ownerMessage?.name ?? '';
  const forwarded = isShowName ? t('messenger.forward.message', { username: name }) : t('common.forward');
  return (
    <KivText type={TEXT_TYPE.TIPS_2} color={Colors.gray} numberOfLines={2} style={styles.title}>
      {isShowShortTitle ? (
        <>
          <KivIcon
            name={isReply ? 'turn-left' : 'turn-right'}
            color={isReply ? Colors.lima : Colors.azureRadiance}
            size={Size.font12}
          />{' '}
          {isReply ? getTextReplyActionAtTop({ message: item }, currentUserId) : forwarded}
        </>
      ) : (
        name
      )}
    </KivText>
  );
}
