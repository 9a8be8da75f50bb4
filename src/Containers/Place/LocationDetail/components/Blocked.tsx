import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Size, TEXT_TYPE } from '@/Themes';

import { useStyles } from '../LocationDetail.styles';

/** Stands for a place that has been blocked or deleted. */
export const Blocked = withMemo(() => {
  const { styles, dynamicColors } = useStyles();
  return (
    <View style={styles.noMap}>
      <KivIcon name="lock" size={Size.width52} color={dynamicColors.gray} aria-hidden />
      <KivText type={TEXT_TYPE.HEADING_4} style={styles.center}>
        {t('post.content.not.show')}
      </KivText>
      <KivText type={TEXT_TYPE.BODY_2} color={dynamicColors.gray} style={styles.center}>
        {t('location.not.available.description')}
      </KivText>
    </View>
  );
});
