/*
 * Start values and rules for changing a password; the current one is checked just for being filled
 * in.
 */
import { required, validator } from '@/Utils/validation';

import { newPasswordRules } from '../newPassword';

export const initialValues = { currentPassword: '', newPassword: '' };

export const validate = (values: typeof initialValues) =>
  validator({
    currentPassword: [required('errors.password.invalid')],
    newPassword: newPasswordRules(),
  })(values);
