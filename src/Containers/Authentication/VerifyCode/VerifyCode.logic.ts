/*
 * Checks the code from the mail and, when it is right, hands the new session to openSuccess. The
 * form runs verify after validate has passed, and ON_RESEND_CODE asks for another code
 * independently of the form. Refusals that concern the code are shown at its field, and other
 * failures go to tellFailure.
 */
import { ErrorCode } from '@/Config/errorCodes';
import { keyboard } from '@/Device/keyboard';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useForm, type SetFieldError } from '@/HOOK/useForm';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { t } from '@/Locales';
import { noteScreen } from '@/Navigation/service';
import { describeDevice } from '@/Services/describeDevice';
import { endLateSession } from '@/Services/owedLogout';
import { AuthServiceApi } from '@/Services/rest/authentication';
import { readRefusal } from '@/Services/rest/refusals';
import { showInfoMessage } from '@/Utils/flashMessage';
import { getFieldProps } from '@/Utils/forms';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';
import { openSuccess } from '../newSession';
import { initialValues, validate } from './validate';

/**
 * Typed as string[] so that includes takes any code that readRefusal gives, not just these two.
 */
const BAD_CODE: string[] = [ErrorCode.INVALID_CODE, ErrorCode.EXPIRED_CODE];

export function useVerifyCodeLogic({ route, language, loginAction }: Props) {
  const email = route.params?.email ?? '';
  const [state, setState] = useMergingState({ isRequestingNewCode: false });
  // The handlers read state, email and language through this ref, so they see current values
  // rather than those of the render that made them.
  const data = useDataToRef({ ...state, email, language });

  const verify = async ({ code }: typeof initialValues, setFieldError: SetFieldError) => {
    keyboard.dismiss();
    // Must be taken before the first await, since it notes the screen the user is on now. Taken
    // after it, a user who had already left would count as still here.
    const isStillHere = noteScreen();
    const device = await describeDevice();
    const reply = await AuthServiceApi.verify({ email, language, code, ...device });
    // The user left while the request ran. The reply may still have opened a session, so it goes
    // to endLateSession, and neither a success screen nor an error appears over another screen.
    if (!isStillHere()) return endLateSession(reply);
    if (reply.ok) openSuccess(reply.data, email, loginAction);
    else if (BAD_CODE.includes(readRefusal(reply).code)) setFieldError('code', t('errors.code.invalid'));
    else tellFailure(reply);
  };
  const form = useForm(initialValues, validate, verify);

  const handlers = useHandlers({
    async ON_RESEND_CODE() {
      // Drops a press while a request is under way, so that one mail is asked for at a time.
      if (data.current.isRequestingNewCode) return;
      setState({ isRequestingNewCode: true });
      const reply = await AuthServiceApi.sendVerifyCode({
        email: data.current.email,
        language: data.current.language,
      });
      // Cleared before the reply is looked at, so the button comes back after a refusal as well as
      // after a success.
      setState({ isRequestingNewCode: false });
      if (reply.ok) showInfoMessage({ message: t('auth.forgot.password.hint.code') });
      else tellFailure(reply);
    },
  });

  return { email, state, handlers, form, fieldPropsCode: getFieldProps('code', form) };
}
