import { useEffect } from 'react';

import { keyboard } from '@/Device/keyboard';

/** For the view around the fields of a form: what is changed there while the form is on its way would be lost. */
export const useFormLock = (isSubmitting: boolean) => {
  useEffect(() => {
    if (isSubmitting) keyboard.dismiss();
  }, [isSubmitting]);
  return isSubmitting ? 'none' : 'auto';
};
