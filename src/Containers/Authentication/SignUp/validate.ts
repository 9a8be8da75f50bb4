/*
 * Holds the start values of the sign-up form and the rules its fields must pass. validate takes
 * its value type from initialValues, so a new field begins there and then gets its rules.
 */
import { TEXT_LENGTH } from '@/Config/textLengths';
import { isEmail, isName, maxLength, minLength, required, validator } from '@/Utils/validation';

import { newPasswordRules } from '../newPassword';

export const initialValues = { name: '', email: '', password: '' };

export const validate = (values: typeof initialValues) =>
  validator({
    name: [
      required(),
      minLength(TEXT_LENGTH.MIN_FULL_NAME, 'errors.login.min.length'),
      maxLength(TEXT_LENGTH.MAX_FULL_NAME, 'errors.login.max.length'),
      isName(),
    ],
    email: [required(), isEmail()],
    password: newPasswordRules('auth.sign.up.password.hint.password'),
  })(values);
