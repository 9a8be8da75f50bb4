/*
 * Draws the address, the code field, the resend control and the new password field with its
 * button. The code comes first here, so its field has the focus on opening and the keyboard leads
 * from it to the password, which submits. State and requests come from useInputCodeLogic.
 */
import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, TEXT_TYPE } from '@/Themes';

import type { Props } from '.';
import { CodeInput, FormFrame, NewPasswordInput, ResendCode } from '../components';
import { useInputCodeLogic } from './InputCode.logic';
import { useStyles } from './InputCode.styles';

/** Sets a new password with a code from a mail. */
export const InputCode = withMemo((props: Props) => {
  const { styles } = useStyles();
  // passwordInputRef must reach the password input below, or ON_FOCUS_PASSWORD finds null and does
  // nothing.
  const { email, handlers, form, passwordInputRef, ...fields } = useInputCodeLogic(props);
  // The code field uses submitBehavior "submit" to keep its focus until the handler moves it, so
  // the keyboard does not close in between. The resend handler takes no arguments and is passed as
  // it is.
  return (
    <FormFrame title={t('auth.forgot.password.title')}>
      <KivText>{t('auth.forgot.password.input.code')}</KivText>
      <KivText type={TEXT_TYPE.TAG} style={styles.email}>
        {email}
      </KivText>
      <CodeInput
        {...fields.fieldPropsCode}
        placeholder={t('auth.forgot.password.enter.code')}
        hintText={t('auth.forgot.password.hint.code')}
        autoFocus
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={handlers.ON_FOCUS_PASSWORD}
      />
      <ResendCode time={60} onResendCode={handlers.ON_RESEND_CODE} />
      <NewPasswordInput
        {...fields.fieldPropsPassword}
        inputRef={passwordInputRef}
        label={{ name: t('auth.forgot.password.create.password'), color: Colors.azureRadiance }}
        placeholder={t('auth.forgot.password.enter.password')}
        onSubmitEditing={form.submit}
      />
      <KivButton
        type={BUTTON_TYPE.SOLID}
        loading={form.isSubmitting}
        style={styles.submit}
        onPress={form.submit}
      >
        {t('common.complete')}
      </KivButton>
    </FormFrame>
  );
});
