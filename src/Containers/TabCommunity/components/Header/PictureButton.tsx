/*
 * Leads from a press on the picture icon to an experience post that already holds its pictures.
 * The press passes the login wrapper and opens the album screen, which gets the media limits and
 * onSelectedMedias in its route params. Calling that function with the chosen media opens the post
 * form.
 */
import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { MAX_MEDIA, MAX_VIDEO } from '@/Config/postLimits';
import { POST_TYPE, SHOW_ON_MODE } from '@/Config/posts';
import { HIT_SLOP } from '@/Constants/press';
import { t } from '@/Locales';
import { navigate, RequireLoginService, ROUTE_NAME } from '@/Navigation/service';
import { Size } from '@/Themes';
import type { MediaItem } from '@/Utils/mediaItem';

import { useStyles } from './styles';

const onSelectedMedias = (medias: MediaItem[]) =>
  navigate(ROUTE_NAME.CREATE_POST, {
    medias,
    postType: POST_TYPE.EXPERIENCE,
    showOnMode: SHOW_ON_MODE.COMMUNITY,
  });

/**
 * Wrapped once when the module loads, so each render of the button passes the same handler.
 */
const pickMedias = RequireLoginService.handle(() =>
  navigate(ROUTE_NAME.MEDIAS_BY_ALBUMS, { imageLimit: MAX_MEDIA, videoLimit: MAX_VIDEO, onSelectedMedias }),
);

/** Begins a post with its pictures. */
export const PictureButton = () => {
  const { styles, dynamicColors } = useStyles();
  return (
    <ButtonPreventDoubleClick
      style={styles.picture}
      hitSlop={HIT_SLOP}
      accessibilityLabel={t('common.picture')}
      onPress={pickMedias}
    >
      <KivIcon name="picture" size={Size.width20} color={dynamicColors.harlequin} />
    </ButtonPreventDoubleClick>
  );
};
