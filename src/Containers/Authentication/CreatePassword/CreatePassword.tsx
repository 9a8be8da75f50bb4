/*
 * Draws a password field, a code field, a resend control and a save button. Here the password
 * comes first and the code second, so the keyboard leads from the one to the other and submits at
 * the code. Requests and state live in useCreatePasswordLogic.
 */
import { KivButton } from '@/Components/KivButton';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import type { Props } from '.';
import { CodeInput, FormFrame, NewPasswordInput, ResendCode } from '../components';
import { useCreatePasswordLogic } from './CreatePassword.logic';
import { useStyles } from './CreatePassword.styles';

/** Gives a password to the signed-in user's account that has none yet. */
export const CreatePassword = withMemo((props: Props) => {
  const { styles } = useStyles();
  // What is left in fields are the props of the two inputs, kept apart until each is spread on its
  // own.
  const { handlers, form, codeInputRef, ...fields } = useCreatePasswordLogic(props);
  // With submitBehavior "submit" the password field does not blur itself, so the keyboard stays up
  // while ON_FOCUS_CODE moves the focus. The resend handler is wrapped to pass true, which makes
  // it confirm a new code to the user.
  return (
    <FormFrame title={t('common.create.password')}>
      <NewPasswordInput
        {...fields.fieldPropsPassword}
        label={{ name: t('common.create.password') }}
        placeholder={t('profile.password')}
        containerStyle={styles.password}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={handlers.ON_FOCUS_CODE}
      />
      <CodeInput
        {...fields.fieldPropsCode}
        inputRef={codeInputRef}
        placeholder={t('auth.forgot.password.enter.code')}
        hintText={t('auth.forgot.password.hint.code')}
        returnKeyType="done"
        onSubmitEditing={form.submit}
      />
      <ResendCode
        time={60}
        onResendCode={() => handlers.ON_RESEND_CODE(true)}
        containerStyle={styles.badge}
      />
      <KivButton
        type={BUTTON_TYPE.SOLID}
        loading={form.isSubmitting}
        style={styles.save}
        onPress={form.submit}
      >
        {t('common.save')}
      </KivButton>
    </FormFrame>
  );
});
