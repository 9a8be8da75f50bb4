/*
 * Builds the ordered rules for a new password: present, valid in form, not above the maximum
 * length.
 */
import { REGISTER_LENGTH } from '@/Config/textLengths';
import { isPassword, maxLength, required, type MessageKey } from '@/Utils/validation';

/**
 * A message left out falls back to the hint.
 */
type OtherMessages = { missing?: MessageKey; tooLong?: MessageKey };

/** The rules of a password that is being set. */
export const newPasswordRules = (
  hint: MessageKey = 'auth.forgot.password.hint.password',
  { missing = hint, tooLong = hint }: OtherMessages = {},
) => [required(missing), isPassword(hint), maxLength(REGISTER_LENGTH.PW_MAX, tooLong)];
