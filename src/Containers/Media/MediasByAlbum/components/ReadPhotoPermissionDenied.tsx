/*
 * Explains that access to the photos is needed and offers a button to go and allow it. It neither
 * checks nor requests the permission: the press goes to `onAllow`, for which `NoMedias` passes its
 * `ON_OPEN_SETTINGS` handler.
 */
import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Images, TEXT_TYPE } from '@/Themes';

import { useStyles } from '../MediasByAlbum.styles';

/** In place of the photos of somebody who does not let the app see them. */
export const ReadPhotoPermissionDenied = withMemo(({ onAllow }: { onAllow: () => void }) => {
  const { styles } = useStyles();
  // Nothing here reacts to access being granted. The view goes away when the parent stops
  // rendering it, which in `NoMedias` means that `isRefused` has become false.
  return (
    <View style={styles.empty}>
      <KivText type={TEXT_TYPE.TITLE_1} style={styles.emptyText}>
        {t('media.picker.request.permission.title')}
      </KivText>
      <KivText style={styles.emptyText}>{t('media.picker.request.permission.content')}</KivText>
      <KivImage source={Images.go_notify} resizeMode="contain" style={styles.emptyPicture} />
      <KivButton type={BUTTON_TYPE.ONLY_TEXT} onPress={onAllow}>
        {t('media.picker.request.permission.button.title')}
      </KivButton>
    </View>
  );
});
