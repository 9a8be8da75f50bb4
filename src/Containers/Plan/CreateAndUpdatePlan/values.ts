import { FORMAT_DATE_IN_CREATE_PLAN, MAX_PLAN_DAY } from '@/Config/plans';
import { TEXT_LENGTH } from '@/Config/textLengths';
import type { useForm } from '@/HOOK/useForm';
import { t } from '@/Locales';
import {
  readTotalDay,
  type LocationAddedJson,
  type LocationAddedList,
  type PlanForm as PlanRequest,
  type PlanLocationRow,
} from '@/State/CreatePlan';
import type { PlanRecord } from '@/State/Plan';
import { formatSentDay, formatToday } from '@/Utils/dates';
import { formatCurrencyInput, readCurrencyInput } from '@/Utils/prices';
import {
  formatDateValidate,
  maxLength,
  maxNumber,
  minDate,
  minNumber,
  required,
  validator,
  type MessageKey,
  type Rule,
} from '@/Utils/validation';

export type PlanValues = {
  planName: string;
  /** As it is typed, like the dates and the price. */
  totalDay: string;
  startDate: string;
  endDate: string;
  locationAddedList: LocationAddedList;
  /** The places of the days that the plan has lost. */
  aside: LocationAddedJson;
  price: string;
  currencyId: string;
};
export type PlanForm = ReturnType<typeof useForm<PlanValues>>;

type Given = {
  plan?: Partial<PlanRecord>;
  locationAddedList?: LocationAddedList;
  currencyIdDefault: string;
};

const writeDay = (date?: string | null) => formatSentDay(date, FORMAT_DATE_IN_CREATE_PLAN);

export const mapPropsToValues = ({
  plan = {},
  locationAddedList = [],
  currencyIdDefault,
}: Given): PlanValues => {
  const currencyId = String(plan.currencyId ?? currencyIdDefault);
  return {
    planName: plan.name ?? '',
    totalDay: String(plan.totalDay ?? 1),
    startDate: writeDay(plan.startDate),
    endDate: writeDay(plan.endDate),
    locationAddedList,
    aside: {},
    price: plan.price == null ? '' : formatCurrencyInput({ value: String(plan.price), currencyId }),
    currencyId,
  };
};

/** Every day needs a place. */
const validateLocationAddedList =
  (messageKey: MessageKey = 'common.required'): Rule =>
  ({ value }) => {
    const list = value as LocationAddedList;
    const isEmptyDay = list.some((row, index) => {
      const next = list[index + 1];
      return row.isMilestone && (!next || next.isMilestone);
    });
    return list.length === 0 || isEmptyDay ? t(messageKey) : undefined;
  };

const isDate = formatDateValidate(FORMAT_DATE_IN_CREATE_PLAN);

export const validate = (
  values: PlanValues,
  { isUpdate, plan }: { isUpdate: boolean; plan?: Partial<PlanRecord> },
) => {
  const min = formatToday(FORMAT_DATE_IN_CREATE_PLAN);
  const isNew = minDate({ min, format: FORMAT_DATE_IN_CREATE_PLAN });
  // A plan whose time has come can still be changed, also get another number of days, which moves its end.
  const isMoved = !isUpdate || values.startDate !== writeDay(plan?.startDate);
  const dateRules = isMoved ? [isDate, isNew] : [isDate];
  return validator({
    planName: [required(), maxLength(TEXT_LENGTH.MAX_PLAN_NAME, 'errors.login.max.length')],
    totalDay: [required(), maxNumber(MAX_PLAN_DAY, 'create.plan.error.max.total.day'), minNumber(1)],
    locationAddedList: [validateLocationAddedList()],
    startDate: dateRules,
    endDate: dateRules,
  })(values);
};

/** What the server gets of the form. */
export const formatPlanToSubmit = (values: PlanValues, saveDraft: boolean): PlanRequest => ({
  saveDraft,
  planName: values.planName.trim(),
  totalDay: readTotalDay(values.totalDay),
  locationAddedList: values.locationAddedList,
  currencyId: Number(values.currencyId) || undefined,
  price: readCurrencyInput(values.price),
  ...(values.startDate && { startDate: values.startDate, endDate: values.endDate }),
});

/** The places by day, for the map of the plan. */
export const formatTaskForPlanMap = (list: LocationAddedList) => {
  const days: { name: string; listTask: PlanLocationRow[] }[] = [];
  for (const row of list)
    if (row.isMilestone) days.push({ name: String(row.milestone), listTask: [] });
    else days.at(-1)?.listTask.push(row);
  return days;
};
