import { GoodsInformation } from '@/Components/GoodsInformation';
import { RecordPlace } from '@/Components/RecordPlace';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { useRecord } from '@/HOOK/useRecord';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { ScreenOf } from '@/Navigation/service';
import { GoodsActions, GoodsSelectors } from '@/State/Goods';
import { toId } from '@/Utils/toId';

import { AdminNotice } from '../components/AdminNotice';

type Props = ScreenOf<'NOTIFICATION_GOODS_NOT_AVAILABLE'>;

/** A price that the user has told was locked. */
export const NotificationGoodsNotAvailable = withMemo(({ route }: Props) => {
  const dispatch = useAppDispatch();
  const id = toId(route.params?.id) ?? 0;
  const goods = useAppSelector(GoodsSelectors.selectGoodsById(id));
  const load = useRecord(id, (callback) => dispatch(GoodsActions.getGoodsByIdRequest({ id, callback })));
  return (
    <AdminNotice content={route.params?.content} date={route.params?.createdAt}>
      {goods ? <GoodsInformation goods={goods} /> : <RecordPlace load={load} />}
    </AdminNotice>
  );
});
