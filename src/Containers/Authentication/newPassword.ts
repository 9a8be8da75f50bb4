import { REGISTER_LENGTH } from '@/Config/textLengths';
import { isPassword, maxLength, required, type MessageKey, type Rule } from '@/Utils/validation';

const trimmed =
  (rule: Rule): Rule =>
  (input) =>
    rule({ ...input, value: String(input.value).trim() });

type OtherMessages = { missing?: MessageKey; tooLong?: MessageKey };

/**
 * The rules of a password that is being set. Leaving its field takes the blanks around it away, so it is judged
 * and must be sent without them also when the form goes out of the field itself.
 */
export const newPasswordRules = (
  hint: MessageKey = 'auth.forgot.password.hint.password',
  { missing = hint, tooLong = hint }: OtherMessages = {},
) => [required(missing), isPassword(hint), maxLength(REGISTER_LENGTH.PW_MAX, tooLong)].map(trimmed);
