import type { TextKey } from '@/Locales';
import { Images, KivStyleSheet } from '@/Themes';

/** Why a list has nothing to show. */
export enum EMPTY_STATE_TYPE {
  NOT_FOUND,
  DATA_EMPTY,
  DATA_EMPTY_BOOKMARK_LOCATION,
  DATA_EMPTY_BOOKMARK_POST,
  DATA_EMPTY_BOOKMARK_VOUCHER,
  DATA_EMPTY_MY_MAP_LOCATION,
  DATA_EMPTY_PLAN_LIST,
  DATA_EMPTY_PLAN_LIST_OTHER,
  DATA_EMPTY_NOTIFICATION,
}

const WIDTH = 90;
const pictureStyles = KivStyleSheet.create({
  low: { width: WIDTH, height: (WIDTH * 507) / 395 },
  high: { width: WIDTH, height: (WIDTH * 507) / 301 },
});

/** Without a style the picture has its own size. */
type Look = { text?: TextKey; image?: number; imageStyle?: (typeof pictureStyles)['low'] };

const savedNothing = (text: TextKey): Look => ({
  text,
  image: Images.empty_data_bookmark,
  imageStyle: pictureStyles.low,
});

export const LOOKS: Record<EMPTY_STATE_TYPE, Look> = {
  [EMPTY_STATE_TYPE.NOT_FOUND]: {
    text: 'common.not.found',
    image: Images.people_not_found,
    imageStyle: pictureStyles.low,
  },
  [EMPTY_STATE_TYPE.DATA_EMPTY]: {
    text: 'common.no.data',
    image: Images.people_no_data,
    imageStyle: pictureStyles.high,
  },
  [EMPTY_STATE_TYPE.DATA_EMPTY_BOOKMARK_LOCATION]: savedNothing('bookmark.empty.data.location'),
  [EMPTY_STATE_TYPE.DATA_EMPTY_BOOKMARK_POST]: savedNothing('bookmark.empty.data.post'),
  [EMPTY_STATE_TYPE.DATA_EMPTY_BOOKMARK_VOUCHER]: savedNothing('bookmark.empty.data.voucher'),
  [EMPTY_STATE_TYPE.DATA_EMPTY_MY_MAP_LOCATION]: {},
  [EMPTY_STATE_TYPE.DATA_EMPTY_PLAN_LIST]: {
    text: 'plan.list.empty.state',
    image: Images.profile_tour_guide,
  },
  [EMPTY_STATE_TYPE.DATA_EMPTY_PLAN_LIST_OTHER]: {
    text: 'plan.list.other.empty.state',
    image: Images.profile_tour_guide,
  },
  [EMPTY_STATE_TYPE.DATA_EMPTY_NOTIFICATION]: {
    text: 'notification.empty',
    image: Images.people_no_data,
    imageStyle: pictureStyles.high,
  },
};
