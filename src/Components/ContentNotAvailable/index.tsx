import { View, type StyleProp, type ViewStyle } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size, TEXT_TYPE } from '@/Themes';

const useStyles = getStylesHook({
  box: {
    marginHorizontal: 12,
    paddingHorizontal: 12,
    paddingTop: 16,
    paddingBottom: 32,
    borderWidth: 1,
    borderColor: Colors.silver,
  },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 8, marginBottom: 8 },
  title: { flex: 1 },
  reason: { _color: Colors.gray, lineHeight: 20 },
});

type ContentNotAvailableProps = {
  /** Why it is not there. */
  content?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Stands in the place of what is gone, blocked or closed to the viewer. */
export const ContentNotAvailable = withMemo(({ content, containerStyle }: ContentNotAvailableProps) => {
  const { styles } = useStyles();
  return (
    <View style={[styles.box, containerStyle]}>
      <View style={styles.head}>
        <KivIcon name="lock" size={Size.width24} />
        <KivText type={TEXT_TYPE.TITLE_1} style={styles.title}>
          {t('post.content.not.show')}
        </KivText>
      </View>
      <KivText style={styles.reason}>{content ?? t('post.content.not.show.description')}</KivText>
    </View>
  );
});
