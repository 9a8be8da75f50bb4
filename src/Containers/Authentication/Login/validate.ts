/*
 * Login rules: the email is required and must be well formed, the password must pass `isPassword`
 * and stay within `MAX_PASSWORD`.
 */
import { TEXT_LENGTH } from '@/Config/textLengths';
import { isEmail, isPassword, maxLength, required, validator } from '@/Utils/validation';

export const validate = validator({
  email: [required('errors.login.require'), isEmail()],
  password: [isPassword(), maxLength(TEXT_LENGTH.MAX_PASSWORD, 'errors.login.max.length')],
});
