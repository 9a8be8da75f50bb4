/*
 * Requests a code when the screen opens, then sends that code with the chosen password to give the
 * account its first one. The resend button and the opening effect share one handler, which reads
 * the language through a ref. Success is recorded in the store before the screen closes.
 */
import { useEffect, useRef } from 'react';

import { ErrorCode } from '@/Config/errorCodes';
import { keyboard } from '@/Device/keyboard';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useForm, type SetFieldError } from '@/HOOK/useForm';
import { useHandlers } from '@/HOOK/useHandlers';
import { t } from '@/Locales';
import { goBack, noteScreen } from '@/Navigation/service';
import { AuthServiceApi } from '@/Services/rest/authentication';
import { readRefusal } from '@/Services/rest/refusals';
import { showSuccessMessage } from '@/Utils/flashMessage';
import { getFieldProps } from '@/Utils/forms';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';
import type { KivInputRef } from '../components';
import { initialValues, validate } from '../InputCode/validate';

export function useCreatePasswordLogic(props: Props) {
  const { createNewPasswordSuccess } = props;
  const codeInputRef: KivInputRef = useRef(null);

  const createPassword = async (
    { verifyCode, newPassword }: typeof initialValues,
    setFieldError: SetFieldError,
  ) => {
    keyboard.dismiss();
    const request = { code: verifyCode, newPassword };
    const isStillHere = noteScreen();
    // A refused code is told at the code field, while other failures go to tellFailure.
    const reply = await AuthServiceApi.createPassword(request);
    if (reply.ok) {
      showSuccessMessage({ message: t('profile.set.password.success') });
      // Dispatched even if the user has left the screen, because the account has its password by
      // now; just the step back depends on where they are.
      createNewPasswordSuccess();
      if (isStillHere()) goBack();
    } else if (readRefusal(reply).code === ErrorCode.INVALID_CODE)
      setFieldError('verifyCode', t('errors.code.invalid'));
    else tellFailure(reply);
  };
  const form = useForm(initialValues, validate, createPassword);

  // Handlers read data.current when they run, so a resend uses the language of that moment and not
  // of the first render.
  const data = useDataToRef(props);
  const handlers = useHandlers({
    ON_FOCUS_CODE: () => codeInputRef.current?.focus(),
    // The flag decides whether success is told: the request on opening passes false and stays
    // silent, the button passes true. A failure is told in both cases.
    async ON_RESEND_CODE(confirm: boolean) {
      const reply = await AuthServiceApi.requestPassword({ language: data.current.language });
      if (!reply.ok) tellFailure(reply);
      else if (confirm) showSuccessMessage({ message: t('profile.set.password.request.success') });
    },
  });

  const isCodeRequested = useRef(false);
  useEffect(() => {
    // Development runs effects twice, and each request makes the code before it worthless.
    if (isCodeRequested.current) return;
    // Set before the request and not after its reply, so a second run of the effect finds it true
    // while the first request is still under way.
    isCodeRequested.current = true;
    void handlers.ON_RESEND_CODE(false);
  }, [handlers]);

  return {
    handlers,
    form,
    codeInputRef,
    fieldPropsPassword: getFieldProps('newPassword', form),
    fieldPropsCode: getFieldProps('verifyCode', form),
  };
}
