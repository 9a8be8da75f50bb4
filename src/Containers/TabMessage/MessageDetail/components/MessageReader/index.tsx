import { ZoomIn } from 'react-native-reanimated';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivText } from '@/Components/KivText';
import { MessageAvatar } from '@/Components/MessageAvatar';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { ProfileSelectors } from '@/State/Profile';
import { Colors, Size, Styles, TEXT_TYPE } from '@/Themes';
import { isEqualWithoutNil } from '@/Utils/comparisons';
import { getThumbnailAvatarURL } from '@/Utils/mediaSource';

import type { MessageReaderProps } from '@/Containers/TabMessage/MessageDetail/types';

const SHOWN = 7;
const AVATAR = Size.width14;
const PADDING = Size.width6;
/** Beyond the messages around it, which are pressed for their time. */
const TOUCH_MARGIN = { top: 6, bottom: 13, left: 0, right: 13 };

const useStyles = getStylesHook({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    // Not the whole row: it may lie over the end of the line above.
    alignSelf: 'flex-end',
    minWidth: 44,
    _paddingVertical: PADDING,
  },
  besideMessage: { _marginTop: -(PADDING + AVATAR) },
  avatar: { ...Styles.circle(14), backgroundColor: Colors.silver },
  besideOthers: { marginHorizontal: 3 },
  more: { marginTop: 2, marginLeft: 3 },
});

/** Who has read the conversation up to this message, the user aside. */
export const MessageReader = withMemo((props: MessageReaderProps) => {
  const { styles } = useStyles();
  const { readerIds = [], isOwner, messageId, onShowReaders } = props;
  const currentUserId = useAppSelector(ProfileSelectors.selectCurrentUserId);
  const readers = readerIds.filter((id) => !isEqualWithoutNil(id, currentUserId));
  if (readers.length === 0) return null;

  return (
    <ButtonPreventDoubleClick
      hitSlop={TOUCH_MARGIN}
      accessibilityLabel={t('messenger.readers.label', { number: readers.length })}
      style={[styles.strip, readers.length === 1 && !isOwner && styles.besideMessage]}
      onPress={() => onShowReaders(messageId)}
    >
      {readers.slice(0, SHOWN).map((id) => (
        <MessageAvatar
          key={id}
          source={getThumbnailAvatarURL(id)}
          entering={ZoomIn}
          style={styles.avatar}
          containerStyle={styles.besideOthers}
        />
      ))}
      {readers.length > SHOWN && (
        <KivText type={TEXT_TYPE.TIPS_3} style={styles.more}>
          {`+${readers.length - SHOWN}`}
        </KivText>
      )}
    </ButtonPreventDoubleClick>
  );
});
