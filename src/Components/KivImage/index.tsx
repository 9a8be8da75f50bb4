import { Image, type ImageErrorEventData, type ImageLoadEventData } from 'expo-image';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type ImageStyle, type LayoutChangeEvent, type StyleProp } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { platform } from '@/Device/platform';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Colors } from '@/Themes';
import { getFinalSource } from '@/Utils/mediaSource';

import { useStyles } from './styles';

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
  /** Marks a picture that could not be loaded; otherwise its place stays empty. */
  showError?: boolean;
  /** What the picture shows, for screen readers. A picture without it is an ornament. */
  accessibilityLabel?: string;
  testID?: string;
  children?: ReactNode;
};

// In the browser an animation of anything around the picture would pass for the end of its own, and hide it.
const FADE_IN = platform.os === 'web' ? 0 : 150;

/** The address alone: a phone shows nothing when another member of the record is not what it expects. */
const toShown = (picture: PictureInput) => {
  const source = getFinalSource(picture);
  if (typeof source === 'number') return source;
  return source.uri ? { uri: source.uri } : null;
};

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
  const fit = FITS[resizeMode];
  const source = toShown(props.source);
  const address = typeof source === 'number' ? String(source) : source?.uri;
  const [failedAddress, setFailedAddress] = useState<string>();
  const hasFailed = !!address && failedAddress === address;
  const placeholder = toShown(props.pictureBlur);
  const { tintColor, ...box } = StyleSheet.flatten(style) ?? {};

  const reportSize = ({ source: { width, height } }: ImageLoadEventData) =>
    onLoad?.({ nativeEvent: { width, height } });
  const fail = (error: ImageErrorEventData) => {
    setFailedAddress(address);
    onError?.(error);
  };

  return (
    <View style={[styles.box, box]} testID={props.testID}>
      {!hasFailed && (source || placeholder) && (
        <Image
          source={source}
          placeholder={placeholder}
          // The copy is much smaller than the picture.
          placeholderContentFit={fit === 'scale-down' ? 'contain' : fit}
          // A row of a list that is used again must not show the former row's picture.
          recyclingKey={address}
          transition={placeholder ? FADE_IN : 0}
          contentFit={fit}
          tintColor={tintColor as string | undefined}
          style={styles.picture}
          onLoad={reportSize}
          onLoadEnd={onLoadEnd}
          onError={fail}
          onLayout={props.onImageLayout}
          accessible={!!accessibilityLabel}
          accessibilityLabel={accessibilityLabel ?? ''}
        />
      )}
      {hasFailed && props.showError && (
        <View style={styles.failure}>
          <KivIcon name="picture" color={Colors.gray} />
        </View>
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
