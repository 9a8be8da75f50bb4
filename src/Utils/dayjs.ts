import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import utc from 'dayjs/plugin/utc';

/* The date library with the extensions that the app needs: import it from here. */
dayjs.extend(customParseFormat);
dayjs.extend(localizedFormat);
dayjs.extend(utc);

export { dayjs };

/** A date or a text that the date library reads. */
export type DateInput = string | number | Date | null | undefined;

/** A missing date is no date, while the library itself takes it for the present moment. */
export const readDate = (date: DateInput) => dayjs(date ?? null);
