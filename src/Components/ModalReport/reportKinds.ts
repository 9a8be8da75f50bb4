import {
  TypeLocationReport,
  TypePostReport,
  TypeUserReport,
  TypeVoucherReport,
} from '@/Config/reportReasons';
import { REPORT_TYPE, ReasonType } from '@/Config/reports';
import type { TextKey } from '@/Locales';
import type { ReportInput } from '@/State/Report';
import { isNilOrEmpty } from '@/Utils/isNilOrEmpty';

export type Reason = { type: ReasonType; label: TextKey };

/** The fields of a place, of which one holds its id. */
export type ReportedPlace = Partial<Record<keyof typeof PLACE_KEYS, unknown>>;

const PLACE_KEYS = {
  whereId: 'targetWhereId',
  foodId: 'targetFoodId',
  drinkId: 'targetDrinkId',
  stayId: 'targetStayId',
  spaId: 'targetSpaId',
  personalLocationId: 'targetPersonalLocationId',
} as const;

/** In place of a key when a place has no id: the server takes no such report. */
export const NO_TARGET_KEY = 'Tavuro';

const getKeyReportLocation = (data: ReportedPlace = {}) => {
  const idFields = Object.keys(PLACE_KEYS) as (keyof typeof PLACE_KEYS)[];
  const field = idFields.find((name) => !isNilOrEmpty(data[name]));
  return field ? PLACE_KEYS[field] : NO_TARGET_KEY;
};

const TARGET_KEYS: Partial<Record<REPORT_TYPE, keyof ReportInput>> = {
  [REPORT_TYPE.REPORT_POST]: 'targetPostId',
  [REPORT_TYPE.REPORT_VOUCHER]: 'targetVoucherId',
  [REPORT_TYPE.REPORT_RANKING]: 'targetRankingId',
  [REPORT_TYPE.REPORT_ACTIVITY]: 'targetActivityId',
};

/** The field of the request that names what is reported. */
export const getKeyTargetReport = (reportType: REPORT_TYPE, data?: ReportedPlace) =>
  reportType === REPORT_TYPE.REPORT_LOCATION
    ? getKeyReportLocation(data)
    : (TARGET_KEYS[reportType] ?? 'targetUserId');

/** The last reason of each kind is the catch-all one. */
const REASONS: Partial<Record<REPORT_TYPE, readonly Reason[]>> = {
  [REPORT_TYPE.REPORT_USER]: TypeUserReport,
  [REPORT_TYPE.REPORT_POST]: TypePostReport,
  [REPORT_TYPE.REPORT_LOCATION]: TypeLocationReport,
  [REPORT_TYPE.REPORT_VOUCHER]: TypeVoucherReport,
};

export const getInitStateModalReport = (reportType: REPORT_TYPE) => {
  const reportList = REASONS[reportType] ?? [];
  const defaultType: ReasonType | '' = reportList.at(-1)?.type ?? '';
  return {
    /** True from the press of the button until the answer. */
    loading: false,
    /** A description is missing. */
    error: false,
    reportList,
    reasonType: defaultType,
    /** The catch-all reason: worth nothing without a description. */
    defaultType,
  };
};
