/*
 * Start values and rules for a code with a new password, shared by the screens for resetting and
 * for creating one.
 */
import { TEXT_LENGTH } from '@/Config/textLengths';
import { minLength, required, validator } from '@/Utils/validation';

import { newPasswordRules } from '../newPassword';

export const initialValues = { verifyCode: '', newPassword: '' };

/**
 * One message for a missing and a too short code, and also for a code refused when resetting.
 */
const BAD_CODE = 'errors.forgot.password.verification.code.is.incorrect';

export const validate = (values: typeof initialValues) =>
  validator({
    verifyCode: [required(BAD_CODE), minLength(TEXT_LENGTH.MIN_CODE, BAD_CODE)],
    newPassword: newPasswordRules(),
  })(values);
