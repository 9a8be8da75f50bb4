import type { ServerGoods } from '@/Services/documents';
import { Images } from '@/Themes/images';
import { getImageFromMediaContent } from '@/Utils/images';
import { readRecord } from '@/Utils/json';
import { mapV2 } from '@/Utils/lists';
import { getImageRatio } from '@/Utils/mediaItem';

import { partRecords } from '../keyedList';

/** What something costs in a province. Its record goes to `getPriceText` as it is. */
export const formatGoodsDetail = (goods: ServerGoods, indexAnimation = 0) => {
  const { creator, blockedAt, ...fields } = goods;
  const media = goods.mediaContents?.[0];
  const image = getImageFromMediaContent(media);
  const avatar = getImageFromMediaContent(creator?.avatar, Images.logoTav_01);
  return {
    ...fields,
    administrativeDivisionName: goods.administrativeDivision?.name,
    mediaContents: fields.mediaContents ?? [],
    picture: image.urlBackground,
    pictureBlur: image.urlBlur,
    /** Width by height. */
    pictureRatio: getImageRatio(media),
    /** The one price, which the server keeps as the lowest and the highest. */
    price: goods.minPrice,
    creatorId: creator?.id,
    creatorName: creator?.name,
    creatorAvatar: avatar.urlTiny,
    creatorAvatarBlur: avatar.urlBlur,
    creatorLabel: readRecord(creator?.label),
    blocked: !!blockedAt,
    indexAnimation,
  };
};
export type GoodsDetailRecord = ReturnType<typeof formatGoodsDetail>;

export const formatRegionGoodsList = (list?: readonly ServerGoods[] | null) => {
  const { list: goodsList, json: goodsJson } = partRecords(mapV2(list, formatGoodsDetail));
  return { goodsList, goodsJson };
};
