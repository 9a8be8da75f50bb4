import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { t } from '@/Locales';
import { Colors, Size, TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

/** Over the map of who has not checked in anywhere yet. To its owner the three lines read as one sentence. */
export function NoVisits({ isOwner }: { isOwner: boolean }) {
  const { styles } = useStyles();
  const flag = (
    <View style={styles.flag}>
      <KivIcon name="flag" size={Size.width24} color={Colors.white} />
    </View>
  );
  if (!isOwner)
    return (
      <View style={styles.empty}>
        {flag}
        <KivText type={TEXT_TYPE.TITLE_2} style={styles.emptyText}>
          {t('profile.my.map.empty.description.another')}
        </KivText>
      </View>
    );
  return (
    <View style={styles.empty}>
      <KivText type={TEXT_TYPE.TIPS_2} style={styles.emptyText}>
        {t('common.press.button')}
      </KivText>
      {flag}
      <KivText type={TEXT_TYPE.TIPS_2} style={styles.emptyText}>
        {t('profile.my.map.empty.description')}
      </KivText>
    </View>
  );
}
