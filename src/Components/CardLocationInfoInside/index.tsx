import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { useStoredCard, type StoredCardProps } from '@/Components/CardLocationLandscape';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { ReviewPoint } from '@/Components/ReviewPoint';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, KivStyleSheet, Size, TEXT_TYPE } from '@/Themes';
import { getPriceText } from '@/Utils/prices';

type CardLocationInfoInsideProps = StoredCardProps & { children?: ReactNode };

const styles = KivStyleSheet.create({
  card: { _width: Size.screenWidth * 0.6, aspectRatio: 23 / 29, borderRadius: 12, overflow: 'hidden' },
  picture: StyleSheet.absoluteFill,
  shade: {
    position: 'absolute',
    top: '40%',
    left: 0,
    right: 0,
    bottom: 0,
    justifyContent: 'flex-end',
    padding: 12,
  },
  name: { lineHeight: 24, marginVertical: 6 },
});
const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.6)'] as const;

/** A place as a tall picture with its name on it. */
export const CardLocationInfoInside = withMemo((props: CardLocationInfoInsideProps) => {
  const { location, entering, open } = useStoredCard(props);
  return (
    <Animated.View entering={entering} style={[styles.card, props.containerStyle]}>
      <ButtonPreventDoubleClick
        ignoreHitSlop
        accessibilityLabel={location.name}
        style={styles.picture}
        onPress={open}
      >
        <KivImage source={location.picture} pictureBlur={location.pictureBlur} style={styles.picture} />
        <LinearGradient colors={SHADE} style={styles.shade}>
          <ReviewPoint
            averagePoint={location.averagePoint}
            totalReview={location.totalReview}
            textReviewColor={Colors.white}
          />
          <KivText type={TEXT_TYPE.BUTTON_1} color={Colors.white} numberOfLines={1} style={styles.name}>
            {location.name}
          </KivText>
          <KivText color={Colors.white}>
            {t('location.detail.price', { price: getPriceText(location) })}
          </KivText>
        </LinearGradient>
      </ButtonPreventDoubleClick>
      {props.children}
    </Animated.View>
  );
});
