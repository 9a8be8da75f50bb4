import { LinearGradient } from 'expo-linear-gradient';

import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { ScrollHorizontalCard } from '@/Components/ScrollHorizontalCard';
import { TouchableScale } from '@/Components/TouchableScale';
import { MAXIMUM_DISH_MUST_TRY } from '@/Config/homeSections';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { navigate, ROUTE_NAME } from '@/Navigation/service';
import { DishStoreSelectors } from '@/State/DishStore';
import { HomeSelectors } from '@/State/Home';
import { Colors, TEXT_TYPE } from '@/Themes';

import { HomeSection } from './HomeSection';
import { SHADE, SHADE_PLACES, useWideCardStyles } from './wideCard';

const DishCard = withMemo(({ id }: { id: number }) => {
  const { styles } = useWideCardStyles();
  const dish = useAppSelector(DishStoreSelectors.selectDishById(id));
  return (
    <TouchableScale
      hitSlop={0}
      accessibilityLabel={dish?.name ?? undefined}
      style={styles.card}
      onPress={() => navigate(ROUTE_NAME.DISH_DETAIL, { id })}
    >
      <KivImage source={dish?.picture} pictureBlur={dish?.pictureBlur} style={styles.picture} />
      <LinearGradient colors={SHADE} locations={SHADE_PLACES} style={styles.shade}>
        <KivText type={TEXT_TYPE.TITLE_1} color={Colors.white} numberOfLines={1}>
          {dish?.name}
        </KivText>
      </LinearGradient>
    </TouchableScale>
  );
});

/** What to eat. */
export const DishesMustTry = withMemo(() => {
  const dishes = useAppSelector(HomeSelectors.selectDishMustTryList);
  const total = useAppSelector(HomeSelectors.selectDishMustTryTotal);
  return (
    <HomeSection
      title="home.dishes.must.try"
      hasMore={total > MAXIMUM_DISH_MUST_TRY}
      onSeeMore={() => navigate(ROUTE_NAME.DISH_MUST_TRY_LIST)}
    >
      <ScrollHorizontalCard
        data={dishes.slice(0, MAXIMUM_DISH_MUST_TRY)}
        renderItem={({ id }) => <DishCard id={id} />}
      />
    </HomeSection>
  );
});
