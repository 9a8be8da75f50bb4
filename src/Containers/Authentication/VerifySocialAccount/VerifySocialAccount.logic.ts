/*
 * Sends a new password together with the code from the mail, and opens the session that comes
 * back. The form calls setPassword once validate has passed. The reply then takes one of four
 * ways: the user has left, success, a wrong code, or another failure.
 */
import { useRef } from 'react';

import { ErrorCode } from '@/Config/errorCodes';
import { useForm, type SetFieldError } from '@/HOOK/useForm';
import { useHandlers } from '@/HOOK/useHandlers';
import { t } from '@/Locales';
import { noteScreen } from '@/Navigation/service';
import { describeDevice } from '@/Services/describeDevice';
import { endLateSession } from '@/Services/owedLogout';
import { AuthServiceApi } from '@/Services/rest/authentication';
import { readRefusal } from '@/Services/rest/refusals';
import { getFieldProps } from '@/Utils/forms';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';
import type { KivInputRef } from '../components';
import { openSuccess } from '../newSession';
import { initialValues, validate } from './validate';

export function useVerifySocialAccountLogic({ route, language, loginAction }: Props) {
  const email = route.params?.email ?? '';
  const codeInputRef: KivInputRef = useRef(null);

  const setPassword = async ({ code, password }: typeof initialValues, setFieldError: SetFieldError) => {
    // Noted before the awaits below, so that the check after them compares with the screen the
    // form was sent from.
    const isStillHere = noteScreen();
    const device = await describeDevice();
    // The device data is spread first, so the named entries win if a key occurs in both.
    const request = { ...device, language, email, code, password };
    const reply = await AuthServiceApi.setPasswordForSocialAccount(request);
    // This check comes before the look at reply.ok, so even a successful reply does not open the
    // success screen once the user is elsewhere. endLateSession takes over the reply instead.
    if (!isStillHere()) return endLateSession(reply);
    if (reply.ok) openSuccess(reply.data, email, loginAction);
    else if (readRefusal(reply).code === ErrorCode.INVALID_CODE)
      setFieldError('code', t('errors.code.invalid'));
    else tellFailure(reply);
  };
  const form = useForm(initialValues, validate, setPassword);

  // The optional call makes this do nothing while the code field is not mounted.
  const handlers = useHandlers({ ON_FOCUS_CODE: () => codeInputRef.current?.focus() });
  return {
    handlers,
    form,
    codeInputRef,
    fieldPropsPassword: getFieldProps('password', form),
    fieldPropsCode: getFieldProps('code', form),
  };
}
