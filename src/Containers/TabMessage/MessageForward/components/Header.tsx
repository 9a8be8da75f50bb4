import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { TouchableScale } from '@/Components/TouchableScale';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { goBack } from '@/Navigation/service';
import { Colors, Metrics, Size, TEXT_TYPE } from '@/Themes';

const useStyles = getStylesHook(() => ({
  bar: {
    _paddingTop: Metrics.statusBarHeight + Size.width8,
    borderBottomWidth: 1,
    borderColor: Colors.black01,
    backgroundColor: Colors.white,
  },
  handle: { width: 40, height: 6, borderRadius: 12, alignSelf: 'center', backgroundColor: Colors.silver },
  row: { height: 48, justifyContent: 'center', paddingHorizontal: 56 },
  title: { textAlign: 'center' },
  close: {
    position: 'absolute',
    left: 6,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
}));

/** The header of a screen that has come up from below. */
export const Header = withMemo(({ title }: { title: string }) => {
  const { styles } = useStyles();
  return (
    <View style={styles.bar}>
      <View style={styles.handle} />
      <View style={styles.row}>
        <KivText type={TEXT_TYPE.BUTTON_1} numberOfLines={1} accessibilityRole="header" style={styles.title}>
          {title}
        </KivText>
        <TouchableScale style={styles.close} accessibilityLabel={t('common.close')} onPress={goBack}>
          <KivIcon name="x-2" size={Size.font16} />
        </TouchableScale>
      </View>
    </View>
  );
});
