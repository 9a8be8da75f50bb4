/*
 * Sets a lower bound for the code. The upper one is kept by CodeInput, which cuts longer text.
 */
import { TEXT_LENGTH } from '@/Config/textLengths';
import { minLength, required, validator } from '@/Utils/validation';

export const initialValues = { code: '' };

export const validate = (values: typeof initialValues) =>
  validator({ code: [required(), minLength(TEXT_LENGTH.MIN_CODE, 'errors.login.min.length')] })(values);
