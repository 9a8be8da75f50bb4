/*
 * Sets a new password for the address that the screen before handed over, then leads to the login
 * screen. The form holds the code and the password, while the address comes from the route and is
 * added when sending. A resend repeats the request of the forgotten password screen.
 */
import { useRef } from 'react';

import { ErrorCode } from '@/Config/errorCodes';
import { keyboard } from '@/Device/keyboard';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useForm, type SetFieldError } from '@/HOOK/useForm';
import { useHandlers } from '@/HOOK/useHandlers';
import { t } from '@/Locales';
import { navigate, noteScreen, ROUTE_NAME } from '@/Navigation/service';
import { AuthServiceApi } from '@/Services/rest/authentication';
import { readRefusal } from '@/Services/rest/refusals';
import { showSuccessMessage } from '@/Utils/flashMessage';
import { getFieldProps } from '@/Utils/forms';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';
import type { KivInputRef } from '../components';
import { initialValues, validate } from './validate';

export function useInputCodeLogic({ route, language }: Props) {
  // The params are optional, so the screen can be drawn without them.
  const email = route.params?.email ?? '';
  const passwordInputRef: KivInputRef = useRef(null);

  const resetPassword = async (
    { verifyCode, newPassword }: typeof initialValues,
    setFieldError: SetFieldError,
  ) => {
    keyboard.dismiss();
    // The service has its own names: verifyCode is sent as code and newPassword as password.
    const request = { email, code: verifyCode, password: newPassword };
    const isStillHere = noteScreen();
    const reply = await AuthServiceApi.resetPassword(request);
    if (reply.ok) {
      showSuccessMessage({ message: t('success.update.password') });
      // The flag makes the login screen empty its password field, where the old password may still
      // stand. It is skipped if the user has gone elsewhere, though the success is told all the
      // same.
      if (isStillHere()) navigate(ROUTE_NAME.LOGIN, { hasNewPassword: true });
    } else if (readRefusal(reply).code === ErrorCode.INVALID_CODE)
      setFieldError('verifyCode', t('errors.forgot.password.verification.code.is.incorrect'));
    else tellFailure(reply);
  };
  const form = useForm(initialValues, validate, resetPassword);

  // This object is the whole body of the resend request, so a field added here for another handler
  // would be sent as well.
  const data = useDataToRef({ email, language });
  const handlers = useHandlers({
    ON_FOCUS_PASSWORD: () => passwordInputRef.current?.focus(),
    // Success is not told here, unlike when creating a first password; a failure is.
    async ON_RESEND_CODE() {
      const reply = await AuthServiceApi.forgotPassword(data.current);
      if (!reply.ok) tellFailure(reply);
    },
  });

  return {
    email,
    handlers,
    form,
    passwordInputRef,
    fieldPropsCode: getFieldProps('verifyCode', form),
    fieldPropsPassword: getFieldProps('newPassword', form),
  };
}
