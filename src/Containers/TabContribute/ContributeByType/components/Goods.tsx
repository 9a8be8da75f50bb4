import { CardGoods } from '@/Components/CardGoods';
import { LockCover } from '@/Components/LockCover';
import { MoreButton } from '@/Components/MoreButton';
import { LOCATION_VERIFY_STATUS } from '@/Config/verifyStatus';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import type { GoodsDetailRecord } from '@/State/Goods';

import { useStyles } from '../ContributeByType.styles';
import { SELECTED_DATA_TYPE, type Selection } from '../selection';
import { StatusLines } from './StatusLines';

type Props = { item: GoodsDetailRecord; onMore: (selection: Selection) => void };

export const Goods = withMemo(({ item, onMore }: Props) => {
  const { styles } = useStyles();
  const { id, blocked, verifyStatus } = item;
  return (
    <CardGoods
      item={item}
      disabled={blocked}
      OverlayImageComponent={blocked ? LockCover : undefined}
      onPress={() => push(ROUTE_NAME.GOODS_DETAIL, { id, previewData: item })}
    >
      <StatusLines
        // A price whose change was refused stands as it was.
        statuses={[verifyStatus !== LOCATION_VERIFY_STATUS.EDIT_REJECTED && verifyStatus]}
        blocked={blocked}
        style={styles.goodsStatus}
        blockedText={t('common.item.price.blocked')}
      />
      <MoreButton
        onPress={() => onMore({ selectedDataType: SELECTED_DATA_TYPE.GOODS, selectedData: item })}
      />
    </CardGoods>
  );
});
