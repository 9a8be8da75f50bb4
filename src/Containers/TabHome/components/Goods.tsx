/*
 * Lays out a region's goods as a horizontal strip of cards under a titled section. The rows arrive
 * as props and nothing is read from the store here. A press on a card sends its id to the detail
 * page, while the section's own link opens the longer list with the region's adId.
 */
import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { ScrollHorizontalCard } from '@/Components/ScrollHorizontalCard';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import type { GoodsSimpleCard } from '@/State/HomeMapRegion';
import { Colors, Metrics, TEXT_TYPE } from '@/Themes';
import { isNilOrEmpty } from '@/Utils/isNilOrEmpty';
import { getPriceText } from '@/Utils/prices';

import { RegionSection } from './RegionSection';

const useStyles = getStylesHook({
  frame: { _width: Metrics.screenWidth * 0.4 },
  card: {
    flex: 1,
    padding: 8,
    rowGap: 6,
    borderRadius: 12,
    backgroundColor: Colors.azureRadiance005,
    dark: { _backgroundColor: Colors.mineShaft },
  },
  picture: { width: '100%', aspectRatio: 1, borderRadius: 8 },
});

type CardProps = { item: GoodsSimpleCard; onPress: (id: number) => void };

/**
 * The price line is left out when minPrice is nil or empty, so the label never stands without an
 * amount. The same minPrice is given as both ends of the range, because a card knows no upper
 * price.
 */
const GoodsItem = withMemo(({ item, onPress }: CardProps) => {
  const { styles } = useStyles();
  const { id, name, minPrice, currencyId, measurementId, picture, pictureBlur } = item;
  return (
    <ButtonPreventDoubleClick ignoreHitSlop style={styles.card} onPress={() => onPress(id)}>
      <KivImage source={picture} pictureBlur={pictureBlur} style={styles.picture} />
      <KivText type={TEXT_TYPE.TITLE_1} numberOfLines={1}>
        {name}
      </KivText>
      {!isNilOrEmpty(minPrice) && (
        <KivText type={TEXT_TYPE.BODY_2} numberOfLines={2}>
          <KivText type={TEXT_TYPE.BUTTON_2}>{`${t('common.price.display')}: `}</KivText>
          {getPriceText({ minPrice, maxPrice: minPrice, currencyId, measurementId })}
        </KivText>
      )}
    </ButtonPreventDoubleClick>
  );
});

/**
 * Lives outside the component, so the cards get the same function on each render.
 */
const open = (id: number) => push(ROUTE_NAME.GOODS_DETAIL, { id });

type Props = { adId: number; data: readonly GoodsSimpleCard[]; description?: string | null };

/** What things cost in a region. */
export const Goods = withMemo(({ adId, data, description }: Props) => {
  // Must stay above the empty check: hooks have to run in the same order on each render, also when
  // data goes from empty to filled.
  const { styles } = useStyles();
  if (data.length === 0) return null;
  return (
    <RegionSection
      title={t('home.price.of.item')}
      description={description}
      onSeeMore={() => push(ROUTE_NAME.HOME_MAP_GOODS_LIST_MORE, { adId })}
    >
      <ScrollHorizontalCard
        data={data}
        cardWrapperStyle={styles.frame}
        renderItem={(item) => <GoodsItem item={item} onPress={open} />}
      />
    </RegionSection>
  );
});
