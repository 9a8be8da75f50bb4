import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';

import { useStyles } from '../CreateLocation.styles';

/** Which places are taken. */
export const Note = withMemo(() => {
  const { styles } = useStyles();
  return (
    <View style={styles.step}>
      <KivText type={TEXT_TYPE.TITLE_1}>{t('common.note')}</KivText>
      <KivText type={TEXT_TYPE.TIPS_1}>{t('create.location.note')}</KivText>
    </View>
  );
});
