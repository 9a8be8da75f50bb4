/*
 * Checks that an account exists for the address, requests a code for it and then opens the screen
 * where the code is entered. The two requests run in this order, and their failures share
 * showFailure, which picks a field error, the modal for accounts without a password or a general
 * message. After each reply the work stops if the user has left the screen.
 */
import { ErrorCode } from '@/Config/errorCodes';
import { keyboard } from '@/Device/keyboard';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useForm, type SetFieldError } from '@/HOOK/useForm';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { t } from '@/Locales';
import { navigate, noteScreen, ROUTE_NAME } from '@/Navigation/service';
import { AuthServiceApi } from '@/Services/rest/authentication';
import { readRefusal, type FailedReply } from '@/Services/rest/refusals';
import { getFieldProps } from '@/Utils/forms';
import { tellFailure } from '@/Utils/tellFailure';
import { isEmail, required, validator } from '@/Utils/validation';

import type { Props } from '.';
import { openFirstPassword } from '../newSession';

const initialValues = { email: '' };

/**
 * An empty and a malformed address give the same message.
 */
const validate = (values: typeof initialValues) =>
  validator({
    email: [
      required('errors.forgot.password.email.incorrect'),
      isEmail('errors.forgot.password.email.incorrect'),
    ],
  })(values);

/**
 * Typed as string[] so that includes accepts other codes too, not just these two.
 */
const WITHOUT_PASSWORD: string[] = [
  ErrorCode.NO_PASSWORD_FOR_GOOGLE_ACCOUNT,
  ErrorCode.NO_PASSWORD_FOR_APPLE_ACCOUNT,
];

export function useForgotPassword({ language }: Props) {
  const [state, setState] = useMergingState({ showModalNoPasswordWithSocialAccount: false });

  // The shut account is looked at first, so it gets the field error even if its code is also one
  // of those without a password.
  const showFailure = (reply: FailedReply, setFieldError: SetFieldError) => {
    const { code, isShut } = readRefusal(reply);
    if (isShut) setFieldError('email', t('errors.register.email.blocked'));
    else if (WITHOUT_PASSWORD.includes(code)) setState({ showModalNoPasswordWithSocialAccount: true });
    else tellFailure(reply);
  };

  const requestCode = async ({ email }: typeof initialValues, setFieldError: SetFieldError) => {
    keyboard.dismiss();
    const isStillHere = noteScreen();
    const check = await AuthServiceApi.checkEmail({ username: email });
    // Leaving during the check also means that no code is requested.
    if (!isStillHere()) return;
    if (!check.ok) return showFailure(check, setFieldError);
    // An unknown address comes as a successful reply with isExist false, so showFailure would not
    // catch it.
    if (!check.data.isExist) return setFieldError('email', t('errors.forgot.password.email.not.exist'));
    const reply = await AuthServiceApi.forgotPassword({ email, language });
    // The code has been requested by now, but neither the next screen nor an error should appear
    // over the one the user has gone to.
    if (!isStillHere()) return;
    // The next screen has no field for the address and takes it from these params, both for the
    // reset and for a resend.
    if (reply.ok) navigate(ROUTE_NAME.INPUT_CODE, { email });
    else showFailure(reply, setFieldError);
  };
  const form = useForm(initialValues, validate, requestCode);

  // Holds the address as it stands in the field, so the first password is opened for what is typed
  // when the button is pressed.
  const data = useDataToRef({ language, email: form.values.email });
  const handlers = useHandlers({
    ON_HIDE_NO_PASSWORD: () => setState({ showModalNoPasswordWithSocialAccount: false }),
    ON_CREATE_SOCIAL_ACCOUNT: () => openFirstPassword(data.current),
  });

  return { state, handlers, form, fieldPropsEmail: getFieldProps('email', form) };
}
