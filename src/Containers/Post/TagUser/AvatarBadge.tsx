/*
 * Draws a chosen person as a small badge with a picture, a name and a cross. It keeps no state: a
 * press on the cross hands the id to onRemove, and the owner of the list drops the person. The
 * animations let a badge grow in, shrink out and move over when a neighbour goes.
 */
import Animated, { LinearTransition, ZoomIn, ZoomOut } from 'react-native-reanimated';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Images, Size, TEXT_TYPE } from '@/Themes';

import { useStyles } from './TagUser.styles';

/**
 * Name and picture may be missing: a null or empty urlAvatar gives way to the logo, and without a
 * name the label is just the word for deleting.
 */
type Props = { id: number; name?: string | null; urlAvatar?: string | null; onRemove: (id: number) => void };

/** Somebody who was chosen, and the way to take that back. */
export const AvatarBadge = withMemo(({ id, name, urlAvatar, onRemove }: Props) => {
  const { styles } = useStyles();
  return (
    <Animated.View style={styles.badge} entering={ZoomIn} exiting={ZoomOut} layout={LinearTransition}>
      <KivImage source={urlAvatar || Images.logoTav} fallback={Images.logoTav} style={styles.avatar} />
      <KivText type={TEXT_TYPE.TIPS_2} numberOfLines={2} style={styles.name}>
        {name}
      </KivText>
      <ButtonPreventDoubleClick
        style={styles.remove}
        accessibilityLabel={`${t('common.delete')} ${name ?? ''}`}
        onPress={() => onRemove(id)}
      >
        <KivIcon name="x-2" size={Size.width8} color={Colors.white} />
      </ButtonPreventDoubleClick>
    </Animated.View>
  );
});
