/*
 * Shows a centred lock with a fixed heading and an explanation below it, in place of a record that
 * cannot be shown. The caller may replace the explanation but not the heading.
 */
import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Size, Styles, TEXT_TYPE } from '@/Themes';

const useStyles = getStylesHook({
  place: { flex: 1, ...Styles.contentCenter, rowGap: 12, padding: 16 },
  center: { textAlign: 'center' },
});

type Props = { /** Why it may be so. */ content?: string };

/** Fills a screen whose record has been blocked or deleted. */
export const RecordGone = withMemo(({ content = t('common.content.gone.description') }: Props) => {
  // The default explanation is looked up on each render that lacks content, not once at load. Only
  // undefined brings it in; an empty string would stay empty.
  const { styles, dynamicColors } = useStyles();
  return (
    <View style={styles.place}>
      <KivIcon name="lock" size={Size.width52} color={dynamicColors.gray} aria-hidden />
      <KivText type={TEXT_TYPE.HEADING_4} style={styles.center}>
        {t('post.content.not.show')}
      </KivText>
      <KivText type={TEXT_TYPE.BODY_2} color={dynamicColors.gray} style={styles.center}>
        {content}
      </KivText>
    </View>
  );
});
