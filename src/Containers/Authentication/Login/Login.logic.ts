/*
 * Runs the login form: it sends the address and password, then enters the app, shows a notice or
 * records a block. Failures are sorted by showLoginFailure, which gets a callback for each outcome
 * that needs more than a message. Handlers read changing values through a ref, and the block in
 * the store decides whether the screen shows the form.
 */
import { useEffect, useRef } from 'react';

import type { KivInputRef } from '@/Containers/Authentication/components';
import { keyboard } from '@/Device/keyboard';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useForm } from '@/HOOK/useForm';
import { useHandlers } from '@/HOOK/useHandlers';
import { goBack, navigate, noteScreen, ROUTE_NAME } from '@/Navigation/service';
import { endLateSession } from '@/Services/owedLogout';
import type { SignInAnswer } from '@/Services/rest/authentication';
import { NOT_BLOCKED } from '@/State/Profile';
import { getFieldProps } from '@/Utils/forms';

import type { Props } from '.';
import { openFirstPassword, toLoginPayload } from '../newSession';
import { logLogin, requestLogin } from './session';
import { showLoginFailure } from './showLoginFailure';
import { useLoginNotices } from './useLoginNotices';
import { validate } from './validate';

export function useLoginLogic(props: Props) {
  const { loginAction, setBlockInfo, language, blockInfo } = props;
  const pwRef: KivInputRef = useRef(null);

  // The payload needs an address as a string, and an account may come without one.
  const enter = (answer: SignInAnswer) => {
    loginAction(toLoginPayload(answer, answer.currentUser.email ?? ''));
    logLogin(answer);
  };
  // enter is passed on so that a sign-in completed from a notice can take the same path as a
  // direct one.
  const { notices, noticeHandlers } = useLoginNotices(enter);

  const signIn = async (values: { email: string; password: string }) => {
    keyboard.dismiss();
    // Clears the result of an earlier attempt before the new reply can set its own.
    setBlockInfo(NOT_BLOCKED);
    const isStillHere = noteScreen();
    const reply = await requestLogin(values, language);
    // A user who has gone back meanwhile does not want to be signed in any more.
    if (!isStillHere()) return endLateSession(reply);
    // The order matters: a good reply for an account that is being deleted must not enter but
    // opens its notice, and what remains after these two lines is a failure.
    if (reply.ok && !reply.data.isDeleting) return enter(reply.data);
    if (reply.ok) return noticeHandlers.SHOW_ACCOUNT_DELETED(reply.data);
    showLoginFailure(
      reply,
      { email: values.email, language },
      {
        onPermanentLock: noticeHandlers.ON_SHOW_PERMANENT_LOCK_MODAL,
        onBlocked: setBlockInfo,
        onNoPassword: noticeHandlers.ON_SHOW_NO_PASSWORD,
      },
    );
  };
  // Starts with the address of the last user, so that often just the password is left to type.
  const form = useForm({ email: props.lastUserEmail, password: '' }, validate, signIn);

  const data = useDataToRef({ language, blockInfo, setBlockInfo, email: form.values.email });
  const handlers = useHandlers({
    // Serves as the cleanup of an effect, so it runs when the screen goes and not when it opens.
    // It needs the ref, as the block is usually set long after the effect began.
    ON_LEAVE() {
      if (data.current.blockInfo?.isBlocked) data.current.setBlockInfo(NOT_BLOCKED);
    },
    // The address is read before the reset, which brings back the initial values. If the form
    // began with address A and the user typed B, reset returns to A and the next line puts B back,
    // with the password empty.
    EMPTY_PASSWORD() {
      const { email } = data.current;
      form.reset();
      form.setFieldValue('email', email);
    },
    ON_GO_BACK: () => goBack(),
    ON_FOCUS_PASSWORD: () => pwRef.current?.focus(),
    ON_INPUT_FOCUS: () => data.current.setBlockInfo(NOT_BLOCKED),
    ON_FORGOT_PASSWORD: () => navigate(ROUTE_NAME.FORGOT_PASSWORD),
    ON_NAVIGATE_TO_SIGN_UP: () => navigate(ROUTE_NAME.SIGN_UP),
    ON_POLICY_PRESS: () => navigate(ROUTE_NAME.POLICY),
    ON_CREATE_SOCIAL_ACCOUNT: () => openFirstPassword(data.current),
  });
  // However the user leaves a blocked account, the next visit begins with the form.
  useEffect(() => handlers.ON_LEAVE, [handlers]);

  const { params } = props.route;
  // Depends on the params object and not on the flag: a second reset brings true again, and just
  // the new object makes the effect run once more.
  useEffect(() => {
    if (params?.hasNewPassword) handlers.EMPTY_PASSWORD();
  }, [params, handlers]);

  // The notice handlers are spread last and would win over a form handler of the same name.
  return {
    notices,
    handlers: { ...handlers, ...noticeHandlers },
    pwRef,
    form,
    fieldPropsEmail: getFieldProps('email', form),
    fieldPropsPassword: getFieldProps('password', form),
  };
}
