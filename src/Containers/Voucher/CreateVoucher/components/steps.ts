import { t, type TextKey } from '@/Locales';

/** The heading of a step of the form. */
export const getStepLabel = (step: number, text: TextKey, isRequire = true) => ({
  name: `${t('common.step')} ${step}: ${t(text)}`,
  isRequire,
});
