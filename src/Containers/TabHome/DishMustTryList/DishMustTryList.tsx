import { FadeIn } from 'react-native-reanimated';

import { CardSimple } from '@/Components/CardSimple';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { DishStoreSelectors } from '@/State/DishStore';
import { HomeActions, HomeSelectors } from '@/State/Home';

import { SectionPage } from '../components/SectionPage';

const DishItem = withMemo(({ id }: { id: number }) => {
  const { name, picture, pictureBlur } = useAppSelector(DishStoreSelectors.selectDishById(id));
  return (
    <CardSimple
      name={name}
      picture={picture}
      pictureBlur={pictureBlur}
      aspectRatio={0.75}
      entering={FadeIn}
      onPress={() => push(ROUTE_NAME.DISH_DETAIL, { id })}
    />
  );
});
const renderCard = ({ id }: { id: number }) => <DishItem id={id} />;

/** What to eat. */
export const DishMustTryList = withMemo(() => (
  <SectionPage
    title="home.dishes.must.try"
    selectList={HomeSelectors.selectDishMustTryList}
    selectTotal={HomeSelectors.selectDishMustTryTotal}
    request={HomeActions.getDishesMustTryRequest}
    renderCard={renderCard}
  />
));
