/*
 * Checks the password by the shared rules, with its own messages for a missing and a too long one.
 * The code only has to be present, and the server judges the rest.
 */
import { required, validator } from '@/Utils/validation';

import { newPasswordRules } from '../newPassword';

export const initialValues = { password: '', code: '' };

export const validate = (values: typeof initialValues) =>
  validator({
    password: newPasswordRules('auth.forgot.password.hint.password', {
      missing: 'errors.login.require',
      tooLong: 'errors.login.max.length',
    }),
    code: [required('errors.login.require')],
  })(values);
