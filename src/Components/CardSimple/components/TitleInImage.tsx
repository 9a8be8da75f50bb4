/*
 * Puts a caption on a shaded strip at the foot of a picture. A string becomes a single line of
 * white text, while any other node is drawn as given and has to bring its own styling.
 */
import type { ReactNode } from 'react';

import { KivText } from '@/Components/KivText';
import { PictureShade } from '@/Components/PictureShade';
import { TEXT_TYPE } from '@/Themes';

import { useStyles } from '../styles';

/** A caption over the darkened foot of a picture. */
export function TitleInImage({ titleInImage }: { titleInImage: ReactNode }) {
  const { styles } = useStyles();
  return (
    <PictureShade style={styles.caption}>
      {typeof titleInImage === 'string' ? (
        <KivText type={TEXT_TYPE.TITLE_1} numberOfLines={1} style={styles.captionText}>
          {titleInImage}
        </KivText>
      ) : (
        titleInImage
      )}
    </PictureShade>
  );
}
