import { CardGoods } from '@/Components/CardGoods';
import { MoreButton } from '@/Components/MoreButton';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { GoodsSelectors, type GoodsDetailRecord } from '@/State/Goods';
import { ProfileSelectors } from '@/State/Profile';
import { isEqualWithoutNil } from '@/Utils/comparisons';

type Props = { id: number; indexAnimation?: number; onOption: (goods: GoodsDetailRecord) => void };

/** What something costs; who told it can change it. */
export const GoodsItem = withMemo(({ id, indexAnimation, onOption }: Props) => {
  const goods = useAppSelector(GoodsSelectors.selectGoodsById(id));
  const currentUserId = useAppSelector(ProfileSelectors.selectCurrentUserId);
  if (!goods) return null;
  return (
    <CardGoods
      item={{ ...goods, indexAnimation }}
      onPress={() => push(ROUTE_NAME.GOODS_DETAIL, { id, previewData: goods })}
    >
      {isEqualWithoutNil(goods.creatorId, currentUserId) && <MoreButton onPress={() => onOption(goods)} />}
    </CardGoods>
  );
});
