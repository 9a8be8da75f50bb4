import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size, TEXT_TYPE } from '@/Themes';

import { useStyles } from '../MyMap.styles';

/** Shows the owner of an empty map which button fills it. */
export const EmptyMyMap = withMemo(({ isOwner }: { isOwner: boolean }) => {
  const { styles } = useStyles();
  return (
    <View style={styles.empty}>
      {isOwner && (
        <KivText type={TEXT_TYPE.TITLE_1} style={styles.emptyText}>
          {t('my.map.empty.data.description.1')}
        </KivText>
      )}
      <View style={styles.flag}>
        <KivIcon name="flag" size={Size.sizeWidth(47)} color={Colors.white} aria-hidden />
      </View>
      <KivText type={TEXT_TYPE.TITLE_1} style={styles.emptyText}>
        {t(isOwner ? 'my.map.empty.data.description.2' : 'profile.map.visited.quote.another.user')}
      </KivText>
    </View>
  );
});
