import type { ReactNode } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';

import { KivImage, type PictureInput } from '@/Components/KivImage';
import { RESOURCE_TYPE } from '@/Config/posts';
import { withMemo } from '@/HOOK/wrappers/withMemo';

import { PlayMark } from './PlayMark';
import { useStyles } from './styles';

type MediaProps = {
  url?: PictureInput;
  /** Shown blurred until the picture is there. */
  urlBlur?: PictureInput;
  /** "VIDEO" adds the play mark. */
  resourceType?: string | null;
  /** Size, corners and background of the tile. */
  mediaStyle?: StyleProp<ImageStyle>;
  /** Drawn over the picture. */
  children?: ReactNode;
};

/** The picture of a photo or a video, as grids and lists show it. */
export const Media = withMemo(({ url, urlBlur, resourceType, mediaStyle, children }: MediaProps) => {
  const { styles } = useStyles();
  return (
    <KivImage source={url} pictureBlur={urlBlur} style={[styles.picture, mediaStyle]}>
      {resourceType === RESOURCE_TYPE.VIDEO && <PlayMark />}
      {children}
    </KivImage>
  );
});
