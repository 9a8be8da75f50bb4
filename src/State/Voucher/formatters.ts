import { VOUCHER_LOCATION_TYPE } from '@/Config/vouchers';
import { LOCATION_VERIFY_STATUS } from '@/Config/verifyStatus';
import type { ServerVoucher, ServerVoucherLocation } from '@/Services/documents';
import { Images } from '@/Themes/images';
import { getImageFromMediaContent } from '@/Utils/images';
import { mapV2 } from '@/Utils/lists';
import { getImageRatio } from '@/Utils/mediaItem';

import { formatCountry } from '../HomeSearch/formatters';
import { partRecords } from '../keyedList';
import { getKeyLocationType, type PlaceIds } from '../Location/kinds';
import { getFinalAddress } from '../Location/placeTexts';
import { formatMedia } from '../Post/media';

/** A place where a voucher counts: one of the app, with the id of its kind, or one that was typed in. */
export type VoucherLocationEntry = PlaceIds &
  Pick<ServerVoucherLocation, 'id' | 'type' | 'locationName'> & {
    locationAddress?: string | null;
    verifyStatus?: LOCATION_VERIFY_STATUS | null;
  };

/** A place of the app that is gone, or that the viewer may not see, is left out. */
export const formatVoucherLocationList = (
  list?: readonly ServerVoucherLocation[] | null,
): VoucherLocationEntry[] =>
  mapV2(list, (entry) => {
    const { id, type, locationName, locationAddress } = entry;
    if (type === VOUCHER_LOCATION_TYPE.OTHER) return [{ id, type, locationName, locationAddress }];
    const { key, keyId } = getKeyLocationType(entry);
    const place = entry[key];
    if (!place) return [];
    const { name, verifyStatus, location } = place;
    const ids: PlaceIds = { [keyId]: entry[keyId] };
    const isAccepted = verifyStatus === LOCATION_VERIFY_STATUS.ACCEPTED;
    return [
      {
        id,
        type,
        locationName: name,
        /** As its contributor typed it until it has been checked. */
        locationAddress: isAccepted ? getFinalAddress(location) : location?.userAddress,
        verifyStatus,
        ...ids,
      },
    ];
  }).flat();

export const formatVoucherDetail = (voucher: ServerVoucher) => {
  const { creator, country, bookmarks, areaLevel2, voucherLocations, mediaContents, ...fields } = voucher;
  const image = getImageFromMediaContent(mediaContents?.[0]);
  const avatar = getImageFromMediaContent(creator?.avatar, Images.avatarDefault);
  return {
    ...fields,
    picture: image.urlBackground,
    pictureBlur: image.urlBlur,
    metadata: image.metadata,
    aspectRatio: getImageRatio(mediaContents?.[0]),
    creatorId: creator?.id,
    creatorName: creator?.name,
    creatorAvatar: avatar.urlTiny,
    creatorAvatarBlur: avatar.urlBlur,
    mediaContents: formatMedia(mediaContents),
    isSaved: !!bookmarks?.length,
    voucherLocationList: formatVoucherLocationList(voucherLocations),
    country: country ? formatCountry(country) : undefined,
    areaList: areaLevel2 ?? [],
  };
};
export type VoucherDetailRecord = ReturnType<typeof formatVoucherDetail>;

/** What a list keeps, and the vouchers themselves by id. */
export const formatVoucherList = (list?: readonly ServerVoucher[] | null) => {
  const { list: voucherList, json: voucherJson } = partRecords(mapV2(list, formatVoucherDetail));
  return { voucherList, voucherJson };
};
