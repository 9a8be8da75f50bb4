import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { MAX_MEDIA, MAX_VIDEO, VIDEO_MAX_TIME } from '@/Config/postLimits';
import { POST_TYPE, type SHOW_ON_MODE } from '@/Config/posts';
import { HIT_SLOP } from '@/Constants/press';
import { t } from '@/Locales';
import { push, RequireLoginService, ROUTE_NAME } from '@/Navigation/service';
import { CheckOnlyCreateOnePostAtOneTime } from '@/State/Post';
import { Size } from '@/Themes';
import type { MediaItem } from '@/Utils/mediaItem';

import { useStyles } from './styles';

export type PictureButtonProps = { showOnMode: SHOW_ON_MODE; imageLimit?: number };

/** Begins a post with its pictures. */
export const PictureButton = ({ showOnMode, imageLimit = MAX_MEDIA }: PictureButtonProps) => {
  const { styles, dynamicColors } = useStyles();
  const onSelectedMedias = (medias: MediaItem[]) =>
    push(ROUTE_NAME.CREATE_POST, { medias, postType: POST_TYPE.EXPERIENCE, showOnMode });
  const pickMedias = RequireLoginService.lead(
    CheckOnlyCreateOnePostAtOneTime(() =>
      push(ROUTE_NAME.MEDIAS_BY_ALBUMS, {
        imageLimit,
        videoLimit: MAX_VIDEO,
        videoMaxTime: VIDEO_MAX_TIME,
        onSelectedMedias,
      }),
    ),
  );
  return (
    <ButtonPreventDoubleClick
      style={styles.picture}
      hitSlop={HIT_SLOP}
      accessibilityLabel={t('common.picture')}
      onPress={() => void pickMedias()}
    >
      <KivIcon name="picture" size={Size.width20} color={dynamicColors.harlequin} />
    </ButtonPreventDoubleClick>
  );
};
