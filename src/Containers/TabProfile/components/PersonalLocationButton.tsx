import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { Colors, TEXT_TYPE } from '@/Themes';

import { SeeMapButton } from './SeeMapButton';

const useStyles = getStylesHook({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    paddingHorizontal: 12,
    paddingVertical: 16,
    backgroundColor: Colors.white,
  },
  title: { flex: 1 },
});

const openMap = () => push(ROUTE_NAME.PERSONAL_LOCATION_MAP);

/** Leads to the places that the user has noted for themselves. */
export const PersonalLocationButton = withMemo(() => {
  const { styles } = useStyles();
  return (
    <View style={styles.row}>
      <KivText type={TEXT_TYPE.HEADING_4} style={styles.title}>
        {t('common.personal.location')}
      </KivText>
      <SeeMapButton label={t('common.personal.location')} onPress={openMap} />
    </View>
  );
});
