/*
 * Lays out top lists as tiles, two in a row, each with a badge over its picture. An odd last tile
 * takes a whole row, so no gap is left beside it. The caller owns the data and the loading state,
 * and learns of a press through onPressTop.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';

import { CardSimple } from '@/Components/CardSimple';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { TopListSkeleton } from '@/Components/Skeletons';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t, type TextKey } from '@/Locales';
import type { TopSimpleCard } from '@/State/HomeMapRegion';
import { Metrics, Size, Styles, TEXT_TYPE } from '@/Themes';

import { RegionSection } from './RegionSection';

/**
 * The row is the screen less the padding of 12 on both sides, and a half leaves out the gap
 * between two tiles. On a screen of 390, with sizes at their nominal values, that is 366 and 177,
 * and 177 + 12 + 177 fills the row exactly. Change these together with the padding and gap in the
 * tiles style, or two tiles may no longer fit side by side.
 */
const ROW = Metrics.screenWidth - Size.width24;
const HALF = (ROW - Size.width12) / 2;
const RATIO = 17 / 13;
/** Width by height of a last tile that fills a whole row, by the number of tiles. */
const WIDE_RATIOS: Partial<Record<number, number>> = { 1: 352 / 193, 3: 176 / 75 };

const useStyles = getStylesHook({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 12, paddingHorizontal: 12 },
  badge: {
    position: 'absolute',
    top: 10,
    left: 10,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 3,
    paddingLeft: 4,
    paddingRight: 2,
    borderRadius: 10,
  },
  star: { ...Styles.circle(13), ...Styles.contentCenter, _backgroundColor: '#FFFFFF' },
});

const BADGE = { colors: ['#FFBE38', '#FF0978'], start: { x: 0.4, y: 0 }, end: { x: 0.6, y: 1 } } as const;

const TopBadge = withMemo(() => {
  const { styles } = useStyles();
  // Takes no touches, so a press on the badge reaches the card under it.
  return (
    <LinearGradient {...BADGE} style={styles.badge} pointerEvents="none">
      <View style={styles.star}>
        <KivIcon name="star" size={Size.font8} color="#FF5454" aria-hidden />
      </View>
      <KivText type={TEXT_TYPE.TAG} color="#FFFFFF">
        {' TOP '}
      </KivText>
    </LinearGradient>
  );
});

type Props = {
  title: TextKey;
  description?: string | null;
  data?: readonly TopSimpleCard[] | null;
  loading?: boolean;
  /**
   * The link needs this to be true; passing onSeeMore alone does not show it.
   */
  seeMore?: boolean;
  onSeeMore?: () => void;
  onPressTop: (topId: number, topTitle: string) => void;
};

/** The best lists of places of one kind, as tiles. */
export const TopList = withMemo((props: Props) => {
  const { title, description, data, loading, seeMore, onSeeMore, onPressTop } = props;
  const { styles } = useStyles();
  const count = data?.length ?? 0;
  // The skeleton stands in only while there is nothing to show; tiles that are already there stay
  // during a reload.
  if (!data || count === 0) return loading ? <TopListSkeleton /> : null;
  return (
    <RegionSection
      title={t(title)}
      description={description}
      onSeeMore={seeMore ? () => onSeeMore?.() : undefined}
    >
      <View style={styles.tiles}>
        {data.map(({ id, name, picture, pictureBlur }, index) => {
          // Of 3 tiles the one at index 2 is alone and gets its wide ratio; of 4 none is. Of 5 the
          // last is alone too, but 5 has no wide ratio, so it fills the row with the usual 17 /
          // 13.
          const isAlone = count % 2 === 1 && index === count - 1;
          return (
            <View key={id} style={{ width: isAlone ? ROW : HALF }}>
              <CardSimple
                name={name}
                picture={picture}
                pictureBlur={pictureBlur}
                aspectRatio={(isAlone && WIDE_RATIOS[count]) || RATIO}
                useGradientBorderForImage
                onPress={() => onPressTop(id, name ?? '')}
              />
              <TopBadge />
            </View>
          );
        })}
      </View>
    </RegionSection>
  );
});
