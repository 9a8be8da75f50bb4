import { PictureCard } from '@/Components/PictureCard';
import { MAXIMUM_DISH_MUST_TRY } from '@/Config/homeSections';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { DishStoreSelectors } from '@/State/DishStore';
import { HomeSelectors } from '@/State/Home';

import { CardRow } from './CardRow';
import { HomeSection } from './HomeSection';

const DishCard = withMemo(({ id }: { id: number }) => (
  <PictureCard
    item={useAppSelector(DishStoreSelectors.selectDishById(id))}
    onPress={() => push(ROUTE_NAME.DISH_DETAIL, { id })}
  />
));

/** What to eat. */
export const DishesMustTry = withMemo(() => {
  const dishes = useAppSelector(HomeSelectors.selectDishMustTryList);
  const isLoading = useAppSelector(HomeSelectors.selectDishMustTryLoading);
  const total = useAppSelector(HomeSelectors.selectDishMustTryTotal);
  return (
    <HomeSection
      title="home.dishes.must.try"
      hasMore={total > MAXIMUM_DISH_MUST_TRY}
      onSeeMore={() => push(ROUTE_NAME.DISH_MUST_TRY_LIST)}
    >
      <CardRow
        isLoading={isLoading}
        data={dishes.slice(0, MAXIMUM_DISH_MUST_TRY)}
        renderItem={({ id }) => <DishCard id={id} />}
      />
    </HomeSection>
  );
});
