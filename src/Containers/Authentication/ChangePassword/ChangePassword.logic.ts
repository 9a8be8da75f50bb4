/*
 * Sends the current and the new password to the server and turns the reply into a message, a field
 * error or a step back. useForm gets the start values, validate and changePassword; the screen
 * receives the form and ready props for its two fields.
 */
import { ErrorCode } from '@/Config/errorCodes';
import { keyboard } from '@/Device/keyboard';
import { useForm, type SetFieldError } from '@/HOOK/useForm';
import { t } from '@/Locales';
import { goBack, noteScreen } from '@/Navigation/service';
import { AuthServiceApi } from '@/Services/rest/authentication';
import { readRefusal } from '@/Services/rest/refusals';
import { showSuccessMessage } from '@/Utils/flashMessage';
import { getFieldProps } from '@/Utils/forms';
import { tellFailure } from '@/Utils/tellFailure';

import { initialValues, validate } from './validate';

export function useChangePasswordLogic() {
  const changePassword = async (
    { currentPassword, newPassword }: typeof initialValues,
    setFieldError: SetFieldError,
  ) => {
    keyboard.dismiss();
    // Noted before the request, as the user may move to another screen while it runs.
    const isStillHere = noteScreen();
    const reply = await AuthServiceApi.changePassword({
      currentPassword,
      newPassword,
      isRevokeAllToken: true,
    });
    // A refused current password is told at its own field, other failures through tellFailure.
    if (reply.ok) {
      showSuccessMessage({ message: t('profile.change.password.success') });
      // The success is told wherever the user is by now, but going back would take them off a
      // screen they have since opened.
      if (isStillHere()) goBack();
    } else if (readRefusal(reply).code === ErrorCode.INVALID_EMAIL_OR_PASSWORD)
      setFieldError('currentPassword', t('errors.password.invalid'));
    else tellFailure(reply);
  };
  const form = useForm(initialValues, validate, changePassword);
  return {
    form,
    fieldPropsCurrent: getFieldProps('currentPassword', form),
    fieldPropsNew: getFieldProps('newPassword', form),
  };
}
