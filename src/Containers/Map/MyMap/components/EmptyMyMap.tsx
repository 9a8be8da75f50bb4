import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size, TEXT_TYPE } from '@/Themes';

import { useStyles } from '../MyMap.styles';

type Props = { isOwner: boolean; isSmall?: boolean };

/** Shows the owner of an empty map which button fills it. */
export const EmptyMyMap = withMemo(({ isOwner, isSmall }: Props) => {
  const { styles } = useStyles();
  return (
    <View style={[styles.empty, isSmall && styles.small]}>
      {isOwner && (
        <KivText type={TEXT_TYPE.TITLE_1} style={styles.emptyText}>
          {t('my.map.empty.data.description.1')}
        </KivText>
      )}
      <View style={[styles.flag, isSmall && styles.smallFlag]}>
        <KivIcon name="flag" size={Size.sizeWidth(isSmall ? 22 : 47)} color={Colors.white} aria-hidden />
      </View>
      <KivText type={TEXT_TYPE.TITLE_1} style={styles.emptyText}>
        {t(isOwner ? 'my.map.empty.data.description.2' : 'profile.map.visited.quote.another.user')}
      </KivText>
    </View>
  );
});
