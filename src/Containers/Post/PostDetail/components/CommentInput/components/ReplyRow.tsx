/*
 * Shows one line naming the person being answered, with a button that hands the cancelling to
 * onCancel; the row has no state of its own.
 */
import Animated, { type CSSAnimationKeyframes } from 'react-native-reanimated';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { t } from '@/Locales';
import { Size, TEXT_TYPE } from '@/Themes';

import { useStyles } from '../CommentInput.styles';

/**
 * Only the first frame is given, so the animation ends at the row's own style: from transparent
 * and 25 points to the left, to opaque and in place.
 */
const FROM_LEFT: CSSAnimationKeyframes = { from: { opacity: 0, transform: [{ translateX: -25 }] } };
const ENTERING = { animationName: FROM_LEFT, animationDuration: 300 } as const;

type Props = { name?: string | null; isOwn: boolean; onCancel: () => void };

/** Whom the comment answers. */
export function ReplyRow({ name, isOwn, onCancel }: Props) {
  const { styles } = useStyles();
  // isOwn takes precedence over name. If name is null or missing and isOwn is false, nothing
  // follows the word for replying.
  return (
    <Animated.View style={[styles.reply, ENTERING]}>
      <KivText numberOfLines={1} style={styles.replyText}>
        {`${t('common.replying')} `}
        <KivText type={TEXT_TYPE.TITLE_1}>{isOwn ? t('common.yourself') : name}</KivText>
      </KivText>
      <ButtonPreventDoubleClick
        style={styles.close}
        accessibilityLabel={t('common.cancel')}
        onPress={onCancel}
      >
        <KivIcon name="x-2" size={Size.width10} />
      </ButtonPreventDoubleClick>
    </Animated.View>
  );
}
