import { FORMAT_DATE_IN_CREATE_PLAN as FORMAT } from '@/Config/plans';
import { formatToday } from '@/Utils/dates';
import { formatDateValidate, minDate, required, validator } from '@/Utils/validation';

export type Period = { startTime: string; endTime: string };

const isGood = (day: string) => !formatDateValidate(FORMAT)({ values: {}, props: {}, value: day });

/** Both days or the first one alone, in their order and not in the past. */
export const validatePeriod = ({ startTime, endTime }: Period) => {
  const notBefore = (min: string) => minDate({ min, format: FORMAT, errorKey: 'errors.invalid.date' });
  const format = formatDateValidate(FORMAT, 'errors.invalid.format');
  const today = formatToday(FORMAT);
  return validator({
    startTime: [...(endTime ? [required()] : []), format, notBefore(today)],
    // Without a good first day no last one can be judged: it has to be wrong too.
    endTime: [format, notBefore(startTime && isGood(startTime) ? startTime : '31/12/9999')],
  })({ startTime, endTime });
};
