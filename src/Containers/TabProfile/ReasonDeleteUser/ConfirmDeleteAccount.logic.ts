/*
 * Runs the steps of deleting an account: a plain question first, then the password for a user who
 * has one. goOn either moves to the password step or submits the form, which sends the password,
 * the text and the reasons to the service. Success ends in a logout, a refused password in an
 * error on the field, and another failure in a general message.
 */
import { useState } from 'react';

import type { REASON_DELETE_USER } from '@/Config/account';
import { ErrorCode } from '@/Config/errorCodes';
import { REGISTER_LENGTH } from '@/Config/textLengths';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { useForm, type SetFieldError } from '@/HOOK/useForm';
import { t } from '@/Locales';
import { AuthServiceApi } from '@/Services/rest/authentication';
import { readRefusal } from '@/Services/rest/refusals';
import { ProfileActions, ProfileSelectors } from '@/State/Profile';
import { getUserToken } from '@/Utils/tokens';
import { tellFailure } from '@/Utils/tellFailure';
import { maxLength, minLength, required, validator } from '@/Utils/validation';

export type ConfirmDeleteAccountProps = {
  isVisible: boolean;
  onCloseModal: () => void;
  content: string;
  reasonTypeList: REASON_DELETE_USER[];
};

const HINT = 'auth.forgot.password.hint.password';
const validatePassword = validator({
  password: [
    required(HINT),
    minLength(REGISTER_LENGTH.PW_MIN, HINT),
    maxLength(REGISTER_LENGTH.PW_MAX, HINT),
  ],
});

export const useConfirmDeleteAccountLogic = ({
  content,
  reasonTypeList,
  onCloseModal,
}: ConfirmDeleteAccountProps) => {
  const dispatch = useAppDispatch();
  const isSetPassword = !!useAppSelector(ProfileSelectors.selectIsSetPassword);
  const [isAsking, setAsking] = useState(false);

  const deleteAccount = async ({ password }: { password: string }, setFieldError: SetFieldError) => {
    const reply = await AuthServiceApi.deleteAccount(
      { password, deleteMessage: content, deletedKey: reasonTypeList },
      getUserToken() ?? '',
    );
    if (reply.ok) {
      // Closes all that this user has open.
      dispatch(ProfileActions.logout());
    } else if (readRefusal(reply).code === ErrorCode.INVALID_EMAIL_OR_PASSWORD) {
      // Also reached from the first step: when the store has no password flag, the first press
      // submits an empty password, and its refusal opens the field here.
      setAsking(true);
      setFieldError('password', t('errors.password.invalid'));
    } else tellFailure(reply);
  };
  // The rules apply only in the password step. Before it there is no field to show an error on,
  // and the empty password would fail required and block a user without one.
  const form = useForm(
    { password: '' },
    (values) => (isAsking ? validatePassword(values) : {}),
    deleteAccount,
  );

  const close = () => {
    // A running request can't be called back, so the dialog stays until the answer is in.
    if (form.isSubmitting) return;
    // Step and typed password are both cleared, so the next opening starts at the question again.
    setAsking(false);
    form.reset();
    onCloseModal();
  };
  // With a password set, the first press only shows the field and the second submits; without one,
  // the first press submits.
  const goOn = () => (isSetPassword && !isAsking ? setAsking(true) : void form.submit());
  return { form, isAsking, close, goOn };
};
