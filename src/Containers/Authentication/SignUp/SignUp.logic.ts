/*
 * Runs the sign-up form: `useForm` gets the validation and `register`, which sends the values and
 * opens the code screen once they are registered. Refusals end at the email field or in
 * `tellFailure`. Two refs remember values between submits, so that a user who submits the same
 * ones again is led back to the code instead of being told that the address exists.
 */
import { useRef } from 'react';

import { ErrorCode } from '@/Config/errorCodes';
import { analytics } from '@/Device/analytics';
import { keyboard } from '@/Device/keyboard';
import { platform } from '@/Device/platform';
import { useForm, type SetFieldError } from '@/HOOK/useForm';
import { useHandlers } from '@/HOOK/useHandlers';
import { t } from '@/Locales';
import { navigate, noteScreen, ROUTE_NAME } from '@/Navigation/service';
import { AuthServiceApi } from '@/Services/rest/authentication';
import { readRefusal, type FailedReply } from '@/Services/rest/refusals';
import { getFieldProps } from '@/Utils/forms';
import { isEqual } from '@/Utils/isEqual';
import { readRecord } from '@/Utils/json';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';
import type { KivInputRef } from '../components';
import { initialValues, validate } from './validate';

const TAKEN: string[] = [ErrorCode.DUPLICATE_EMAIL, ErrorCode.EMAIL_NEED_VERIFY];

const BAD_ADDRESS: string[] = [ErrorCode.INVALID_EMAIL, ErrorCode.DISPOSABLE_DOMAIN];

/**
 * `isShut` is checked first and so outranks the code.
 */
const showFailure = (reply: FailedReply, setFieldError: SetFieldError) => {
  const { code, isShut } = readRefusal(reply);
  if (isShut) setFieldError('email', t('errors.register.email.blocked'));
  else if (TAKEN.includes(code)) setFieldError('email', t('errors.register.email.exist'));
  else if (BAD_ADDRESS.includes(code)) setFieldError('email', t('errors.register.email.invalid'));
  else tellFailure(reply);
};

export function useSignUpLogic({ language }: Props) {
  const emailInputRef: KivInputRef = useRef(null);
  const pwRef: KivInputRef = useRef(null);

  // The whole record counts: the same email with another name or password is no longer the user's
  // own registration.
  const registered = useRef<typeof initialValues>(undefined);
  /** What the service may have registered: no answer came. */
  const unanswered = useRef<typeof initialValues>(undefined);

  const register = async (values: typeof initialValues, setFieldError: SetFieldError) => {
    const { name, email, password } = values;
    const openCode = () => navigate(ROUTE_NAME.VERIFY_CODE, { email });
    keyboard.dismiss();
    const isStillHere = noteScreen();
    const reply = await AuthServiceApi.register({ name, email, password, language });
    // A user who has stepped back from the code only has to enter it, unless it was found right after all.
    const isOwn = [registered.current, unanswered.current].some((own) => isEqual(values, own));
    // Example: "An" is registered and sent again. `EMAIL_NEED_VERIFY` opens the code screen once
    // more, while `DUPLICATE_EMAIL` shows that the address exists.
    const isRegistered = reply.ok || (isOwn && readRefusal(reply).code === ErrorCode.EMAIL_NEED_VERIFY);
    // Without a status no answer came, so the values may have been registered. They are kept only
    // while no registration is known: after "An" is registered, a lost try with "Ân" must not pass
    // as the user's own. This has to follow the comparison above, which needs the previous values.
    unanswered.current = reply.status || registered.current ? undefined : values;
    if (isRegistered) registered.current = values;
    // Who has gone back meanwhile is not troubled any more.
    if (isStillHere()) {
      if (isRegistered) openCode();
      else showFailure(reply, setFieldError);
    }
    // Reached even if the user has left the screen. A repeat that only leads back to the code is
    // not logged as a new registration.
    if (!reply.ok) return;
    analytics.logEvent('userRegister', {
      email,
      loginAt: new Date().toISOString(),
      userId: readRecord<{ id: number }>(reply.data).id,
      type: 'normal',
      device: platform.os,
    });
  };
  const form = useForm(initialValues, validate, register);

  const handlers = useHandlers({
    // The refs are null until the inputs are mounted, hence the `?.`.
    ON_FOCUS_EMAIL: () => emailInputRef.current?.focus(),
    ON_FOCUS_PASSWORD: () => pwRef.current?.focus(),
    ON_NAVIGATE_TO_POLICY: () => navigate(ROUTE_NAME.POLICY),
    ON_NAVIGATE_TO_SIGN_IN: () => navigate(ROUTE_NAME.LOGIN),
  });

  return {
    handlers,
    emailInputRef,
    pwRef,
    form,
    fieldPropsName: getFieldProps('name', form),
    fieldPropsEmail: getFieldProps('email', form),
    fieldPropsPassword: getFieldProps('password', form),
  };
}
