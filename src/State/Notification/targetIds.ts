import { LOCATION_ID_KEY_LIST } from '@/Config/places';
import type { Target } from '@/Navigation/service';
import { toId } from '@/Utils/toId';

import type { NoticeData } from './noticeData';

/** Nothing when the notice does not say which record it is about. */
export type FindTarget = (data: NoticeData) => Target | undefined;

export const placeIds = (data: NoticeData) =>
  Object.fromEntries(
    LOCATION_ID_KEY_LIST.flatMap((key) => {
      const id = toId(data[key]);
      return id ? [[key, id]] : [];
    }),
  );

export const goodsIdOf = ({ goods, goodsId }: NoticeData) => toId(goods?.id) ?? toId(goodsId);
