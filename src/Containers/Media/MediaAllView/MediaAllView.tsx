/*
 * Puts the media in one column under a header with a close button. The logic hook supplies the
 * list's props and the handlers; a row hands its own medium back to `ON_DELETE`, which shortens
 * the list and closes the screen after the last one.
 */
import { TouchableOpacity, View } from 'react-native';

import { Header } from '@/Components/Header';
import { KivList } from '@/Components/KivList';
import { KivText } from '@/Components/KivText';
import { HIT_SLOP } from '@/Constants/press';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';

import { MediaRow } from './MediaRow';
import { useMediaAllViewLogic, type MediaAllViewProps } from './MediaAllView.logic';
import { useStyles } from './MediaAllView.styles';

/** All photos and videos of a post that is being written, each with a button that takes it out. */
export const MediaAllView = withMemo((props: MediaAllViewProps) => {
  const { styles } = useStyles();
  // The hook owns the remaining list, so what is drawn has to come from `listProps`:
  // `props.route.params.medias` still holds the items that were taken out.
  const { listProps, handlers } = useMediaAllViewLogic(props);
  const close = (
    <TouchableOpacity accessibilityRole="button" hitSlop={HIT_SLOP} onPress={handlers.ON_CLOSE}>
      <KivText type={TEXT_TYPE.TITLE_1}>{t('common.close')}</KivText>
    </TouchableOpacity>
  );
  return (
    <View style={styles.screen}>
      <Header LeftComponent={close} />
      <KivList
        {...listProps}
        renderItem={({ item, index }) => (
          <MediaRow media={item} index={index} onDelete={handlers.ON_DELETE} />
        )}
      />
    </View>
  );
});
