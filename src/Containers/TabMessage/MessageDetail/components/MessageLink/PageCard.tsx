import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { Loading } from '@/Components/Loading';
import { t } from '@/Locales';
import type { LinkPreview } from '@/State/Cache';
import { Colors, Size, TEXT_TYPE } from '@/Themes';

import { PICTURE_RATIO, useStyles } from './MessageLink.styles';

type Props = { linkData?: LinkPreview; loading: boolean; source: string };

/** What a page tells of itself. */
export function PageCard({ linkData, loading, source }: Props) {
  const { styles, isDarkMode, dynamicColors } = useStyles();
  const { imageURL, aspectRatio = 1, title, faviconURL } = linkData ?? {};
  return (
    <>
      <View style={styles.pictureBox}>
        {imageURL ? (
          <>
            <Image
              source={imageURL}
              accessibilityLabel=""
              blurRadius={10}
              contentFit="cover"
              style={StyleSheet.absoluteFill}
            />
            <KivImage
              source={imageURL}
              style={[
                styles.picture,
                aspectRatio > PICTURE_RATIO ? styles.wide : styles.high,
                { aspectRatio },
              ]}
            />
          </>
        ) : (
          !loading && (
            <KivIcon name="earth-outline" size={Size.width30} color={dynamicColors.gray} aria-hidden />
          )
        )}
        <Loading isLoading={loading} />
      </View>
      <KivText type={TEXT_TYPE.TITLE_1} numberOfLines={2} style={styles.title}>
        {title ?? t('common.not.available')}
      </KivText>
      <View style={styles.sourceLine}>
        {!!faviconURL && <KivImage source={faviconURL} showError={false} style={styles.siteIcon} />}
        <KivText
          type={TEXT_TYPE.TIPS_2}
          color={isDarkMode ? Colors.white : Colors.gray}
          numberOfLines={1}
          style={styles.source}
        >
          {source}
        </KivText>
      </View>
    </>
  );
}
