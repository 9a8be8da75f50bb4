/*
 * Draws the address field with its button, and the modal for an account that has no password
 * because it was made with Google or Apple. From that modal the user can sign in with either
 * service or go on to create a password. The code request comes from useForgotPassword and the
 * social sign-in from useLoginSocial, so two sources of loading meet in one button.
 */
import { KivButton } from '@/Components/KivButton';
import { KivInput } from '@/Components/KivInput';
import { KivText } from '@/Components/KivText';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { IS_ANDROID } from '@/Constants/platform';
import { useLoginSocial } from '@/HOOK/useLoginSocial';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';
import { showErrorMessage } from '@/Utils/flashMessage';

import type { Props } from '.';
import { FormFrame, FromFirstUse } from '../components';
import { ModalNoPasswordWithSocialAccount } from '../Login/components/ModalNoPasswordWithSocialAccount';
import { useForgotPassword } from './ForgotPassword.logic';
import { useStyles } from './ForgotPassword.styles';

/** Asks for the address that a code for a new password goes to. */
export const ForgotPassword = withMemo((props: Props) => {
  const { styles } = useStyles();
  const { state, handlers, form, fieldPropsEmail } = useForgotPassword(props);
  const { loginSocialHandlers, loginSocialLoading } = useLoginSocial({
    // A permanent lock is told here by an error message, while the login screen opens a modal for
    // it.
    onShowPermanentLockModal: () => showErrorMessage({ message: t('login.account.permanent.delete') }),
  });
  // The button shows loading during a social sign-in too, since that runs from the modal above
  // this form. IS_ANDROID is false on iOS and in a browser, so both get the email keyboard and
  // Android alone the default one. The flag from the logic goes both to FromFirstUse and to the
  // modal's visible, and the two must stay the same value.
  return (
    <FormFrame title={t('auth.forgot.password.title')}>
      <KivText type={TEXT_TYPE.HEADING_2}>{t('auth.forgot.password')}</KivText>
      <KivText style={styles.description}>{t('auth.forgot.password.description')}</KivText>
      <KivInput
        {...fieldPropsEmail}
        placeholder={t('auth.forgot.password.email')}
        accessibilityLabel={t('auth.forgot.password.email')}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        keyboardType={IS_ANDROID ? 'default' : 'email-address'}
        returnKeyType="done"
        onSubmitEditing={form.submit}
      />
      <KivButton
        type={BUTTON_TYPE.SOLID}
        loading={form.isSubmitting || loginSocialLoading}
        style={styles.submit}
        onPress={form.submit}
      >
        {t('common.continue')}
      </KivButton>
      <FromFirstUse isUsed={state.showModalNoPasswordWithSocialAccount}>
        <ModalNoPasswordWithSocialAccount
          visible={state.showModalNoPasswordWithSocialAccount}
          onCloseModal={handlers.ON_HIDE_NO_PASSWORD}
          onContinueWithGoogle={loginSocialHandlers.ON_LOGIN_GOOGLE}
          onContinueWithApple={loginSocialHandlers.ON_LOGIN_APPLE}
          onCreateAccount={handlers.ON_CREATE_SOCIAL_ACCOUNT}
        />
      </FromFirstUse>
    </FormFrame>
  );
});
