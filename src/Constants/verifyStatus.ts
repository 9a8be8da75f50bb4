/*
 * Pairs each verify status with the translation keys and colours that show it, once for locations
 * and once for the prices of goods. Both maps spread the same looks, so a label or colour changed
 * there changes in both, while each map has its own titles.
 */
import { LOCATION_VERIFY_STATUS } from '@/Config/verifyStatus';
import { Colors } from '@/Themes/colors';

/** Label and colours of each review state, the same in both colour schemes. */
const looks = {
  REQUESTED: {
    label: 'common.pending.approval',
    textColor: Colors.sunglow,
    backgroundColor: Colors.orangeWhite,
  },
  ACCEPTED: { label: 'common.empty.string', textColor: Colors.black, backgroundColor: Colors.black },
  REJECTED: {
    label: 'common.not.approved',
    textColor: Colors.sunsetOrange,
    backgroundColor: Colors.wispPink,
  },
  EDIT_REQUESTED: {
    label: 'common.pending.approval.edit',
    textColor: Colors.sunglow,
    backgroundColor: Colors.orangeWhite,
  },
  EDIT_REJECTED: {
    label: 'common.not.approved.edit',
    textColor: Colors.sunsetOrange,
    backgroundColor: Colors.wispPink,
  },
} as const;

/**
 * The satisfies clause makes a status left out here a compile error. An edit state shares its
 * title with the plain state and differs by label: EDIT_REJECTED has common.not.approved.title,
 * but common.not.approved.edit as its label.
 */
export const LOCATION_VERIFY_STATUS_JSON = {
  REQUESTED: { title: 'common.pending.approval.title', ...looks.REQUESTED },
  ACCEPTED: { title: 'common.empty.string', ...looks.ACCEPTED },
  REJECTED: { title: 'common.not.approved.title', ...looks.REJECTED },
  EDIT_REQUESTED: { title: 'common.pending.approval.title', ...looks.EDIT_REQUESTED },
  EDIT_REJECTED: { title: 'common.not.approved.title', ...looks.EDIT_REJECTED },
} as const satisfies Record<LOCATION_VERIFY_STATUS, object>;

/**
 * Differs from the map above by its titles alone, and ACCEPTED has the same one in both.
 */
export const GOODS_VERIFY_STATUS_JSON = {
  REQUESTED: { title: 'item.price.pending.approval.title', ...looks.REQUESTED },
  ACCEPTED: { title: 'common.empty.string', ...looks.ACCEPTED },
  REJECTED: { title: 'item.price.not.approval.title', ...looks.REJECTED },
  EDIT_REQUESTED: { title: 'item.price.pending.approval.title', ...looks.EDIT_REQUESTED },
  EDIT_REJECTED: { title: 'item.price.not.approval.title', ...looks.EDIT_REJECTED },
} as const satisfies Record<LOCATION_VERIFY_STATUS, object>;
