import { t } from '@/Locales';

// Patterns that differ by language, read at each use.
export const FORMAT_DATE = () => t('FORMAT_DATE');
export const FORMAT_DATE_TO_SHOW_SHORT = () => t('FORMAT_DATE_TO_SHOW_SHORT');
export const FORMAT_DATE_TO_SHOW_LONG = () => t('FORMAT_DATE_TO_SHOW_LONG');
export const FORMAT_DAY_MONTH = () => t('FORMAT_DAY_MONTH');
