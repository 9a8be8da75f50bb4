import { Image, type ImageErrorEventData, type ImageLoadEventData } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageStyle, type LayoutChangeEvent, type StyleProp } from 'react-native';

import { KivText } from '@/Components/KivText';
import { platform } from '@/Device/platform';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Images } from '@/Themes/images';
import { getFinalSource } from '@/Utils/mediaSource';

import { MissingPicture } from './MissingPicture';
import { useStyles } from './styles';
import { TryAgain } from './TryAgain';
import { useTries } from './useTries';

/** A picture of the app, an address, or a record with one. */
export type PictureInput = Parameters<typeof getFinalSource>[0];

export type KivImageProps = {
  source?: PictureInput;
  /** A small blurred copy, shown until the picture itself is there. */
  pictureBlur?: PictureInput;
  /** The picture fills the box of this style: give it a size. */
  style?: StyleProp<ImageStyle>;
  resizeMode?: 'cover' | 'contain' | 'stretch' | 'center' | 'repeat';
  onLoad?: (event: { nativeEvent: { width: number; height: number } }) => void;
  onLoadEnd?: () => void;
  onError?: (error: ImageErrorEventData) => void;
  onImageLayout?: (event: LayoutChangeEvent) => void;
  showHD?: boolean;
  /** Marks a picture that could not be loaded; without it its place stays empty. */
  showError?: boolean;
  /** A picture of the app in place of that mark. */
  fallback?: number;
  /** What the picture shows, for screen readers. A picture without it is an ornament. */
  accessibilityLabel?: string;
  testID?: string;
  children?: ReactNode;
};

// In a browser an animation of anything around the picture would pass for the end of its own, and hide it. On
// Android a picture can stay blank when its row of a list is used again during the fade.
const FADE_IN = platform.os === 'ios' ? 150 : 0;

/** The address alone: a phone shows nothing when another member of the record is not what it expects. */
const toShown = (picture: PictureInput) => {
  const source = getFinalSource(picture);
  if (typeof source === 'number') return source;
  return source.uri ? { uri: source.uri } : null;
};

/** What stands for a picture that nobody has given is drawn for the light scheme. */
const STAND_INS: unknown[] = [Images.task_image_default, Images.large_task_image_default];

const FITS = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
  repeat: 'cover',
} as const;

/** The picture view of the app; remote pictures are kept in memory and on the device. */
export const KivImage = withMemo((props: KivImageProps) => {
  const { styles } = useStyles();
  const { style, resizeMode = 'cover', onLoad, onLoadEnd, onError, accessibilityLabel } = props;
  const { showError = true, fallback } = props;
  const fit = FITS[resizeMode];
  const source = toShown(props.source);
  const isRemote = !!source && typeof source !== 'number';
  const address = isRemote ? source.uri : source?.toString();
  const { tries, hasFailed, isMissing, noteLoaded, noteFailed, tryAgain } = useTries(address);
  const placeholder = toShown(props.pictureBlur);
  const { tintColor, ...box } = StyleSheet.flatten(style) ?? {};
  // Until it is there, a photo would leave a hole in the page. Stickers, icons and the app's own pictures, which
  // have addresses in a browser, may be seen through.
  const isPhoto = isRemote && !source.uri.startsWith('/assets/') && showError && fit === 'cover';

  const load = ({ source: { width, height } }: ImageLoadEventData) => {
    noteLoaded();
    onLoad?.({ nativeEvent: { width, height } });
  };
  const fail = (error: ImageErrorEventData) => {
    noteFailed();
    onError?.(error);
  };

  return (
    <View style={[styles.box, isPhoto && styles.ground, box]} testID={props.testID}>
      {hasFailed && <TryAgain tries={tries} onTry={tryAgain} />}
      {isMissing && isRemote && showError && (
        <MissingPicture fallback={fallback} fit={fit} label={hasFailed ? accessibilityLabel : undefined} />
      )}
      {!hasFailed && (source || placeholder) && (
        <Image
          key={tries}
          source={source}
          placeholder={isMissing ? null : placeholder}
          // The copy is much smaller than the picture.
          placeholderContentFit={fit === 'scale-down' ? 'contain' : fit}
          // A row of a list that is used again must not show the former row's picture.
          recyclingKey={address}
          transition={placeholder ? FADE_IN : 0}
          contentFit={fit}
          tintColor={tintColor as string | undefined}
          style={[styles.picture, STAND_INS.includes(props.source) && styles.standIn]}
          onLoad={load}
          onLoadEnd={onLoadEnd}
          onError={fail}
          onLayout={props.onImageLayout}
          accessible={!!accessibilityLabel}
          accessibilityLabel={accessibilityLabel ?? ''}
        />
      )}
      {props.showHD && (
        <View style={styles.badge}>
          <KivText style={styles.badgeText}>HD</KivText>
        </View>
      )}
      {props.children}
    </View>
  );
});
