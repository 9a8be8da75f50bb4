/*
 * Draws the picture of a card in layers: an optional gradient ring, the framed image, a caption
 * and a date badge. Shape and background colour come from the props and the metadata, not from the
 * loaded image, so the space is reserved before the picture arrives. The ring is a gradient that
 * fills the whole block, and a margin on the frame leaves just its edge visible. A placeholder
 * icon shows when there is neither a picture nor a blurred one.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivImage, type PictureInput } from '@/Components/KivImage';
import { Size } from '@/Themes';
import { isNilOrEmpty } from '@/Utils/isNilOrEmpty';
import { jsonParse } from '@/Utils/json';

import { useStyles } from '../styles';
import { StartDay } from './StartDay';
import { TitleInImage } from './TitleInImage';

export type PictureProps = {
  picture?: PictureInput;
  pictureBlur?: PictureInput;
  /** A record with `width`, `height` and `color`, or its JSON text. */
  metadata?: unknown;
  /** Width divided by height; comes before the metadata. */
  aspectRatio?: number;
  /** A text or a view over the foot of the picture. */
  titleInImage?: ReactNode;
  /** "D/M/YYYY" or "D/M". */
  startDay?: string | null;
  useGradientBorderForImage?: boolean;
  containerImageStyle?: StyleProp<ViewStyle>;
};

type Metadata = { width?: number; height?: number; color?: string } | null;

const RING = {
  colors: ['#FFBE38', '#FF0978'],
  start: { x: 0.1, y: 0 },
  end: { x: 0.4, y: 1 },
} as const;

/**
 * A width of 1200 and a height of 800 give 1.5. Missing metadata gives NaN and a width over a zero
 * height gives Infinity; these and ratios of 0 or less fall back to 1, a square.
 */
const getRatio = (metadata: Metadata) => {
  const ratio = Number(metadata?.width) / Number(metadata?.height);
  return ratio > 0 && Number.isFinite(ratio) ? ratio : 1;
};

/** The picture of a card with what lies on it. */
export function Picture(props: PictureProps) {
  const { picture, pictureBlur, aspectRatio, titleInImage, startDay } = props;
  const { useGradientBorderForImage: isRinged, containerImageStyle } = props;
  const { styles, dynamicColors } = useStyles();
  const metadata = jsonParse<Metadata>(props.metadata);
  // The || lets an aspectRatio of 0 or an empty colour fall through to the next source, which ??
  // would not do.
  const pictureStyle = {
    aspectRatio: aspectRatio || getRatio(metadata),
    backgroundColor: metadata?.color || dynamicColors.azureRadiance02,
  };
  return (
    <View style={styles.block}>
      {isRinged && <LinearGradient {...RING} style={StyleSheet.absoluteFill} />}
      <View style={[styles.frame, isRinged && styles.ringed, containerImageStyle]}>
        <KivImage source={picture} pictureBlur={pictureBlur} style={[styles.picture, pictureStyle]}>
          {isNilOrEmpty(picture) && isNilOrEmpty(pictureBlur) && (
            <View style={styles.none}>
              <KivIcon name="picture" size={Size.width30} color={dynamicColors.gray} aria-hidden />
            </View>
          )}
        </KivImage>
        {!isNilOrEmpty(titleInImage) && <TitleInImage titleInImage={titleInImage} />}
      </View>
      {!!startDay && <StartDay startDay={startDay} />}
    </View>
  );
}
