/*
 * Shows a password field, a code field and a button under the title for signing in.
 * useVerifySocialAccountLogic supplies the form, the field props and the ref that takes the focus
 * from the password to the code. The button and the return key of the code field both send the
 * form.
 */
import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivInputPassword } from '@/Components/KivInputPassword';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors } from '@/Themes';

import type { Props } from '.';
import { AuthenticationFrame, CodeInput, labelOnPicture, onPicture } from '../components';
import { useVerifySocialAccountLogic } from './VerifySocialAccount.logic';
import { useStyles } from './VerifySocialAccount.styles';

/** Gives a password to an account that was made with Google or Apple, and signs in to it. */
export const VerifySocialAccount = withMemo((props: Props) => {
  const { styles } = useStyles();
  // codeInputRef is passed to CodeInput below. ON_FOCUS_CODE depends on that, since it moves the
  // focus through the same ref.
  const { handlers, form, codeInputRef, ...fields } = useVerifySocialAccountLogic(props);
  // isBusy stays false because the button shows the progress through its loading prop, so the
  // frame never covers this form. The password field has submitBehavior "submit" to keep the
  // keyboard up while the focus moves to the code. The hints are white because they stand on the
  // dark picture, not on a plain page.
  return (
    <AuthenticationFrame title={t('auth.signin')} iconBack="back" isBusy={false}>
      <View style={styles.column}>
        <KivInputPassword
          {...onPicture}
          {...fields.fieldPropsPassword}
          label={labelOnPicture(t('auth.create.password'))}
          placeholder={t('auth.enter.password')}
          hintText={t('auth.forgot.password.hint.password')}
          hintTextColor={Colors.white}
          autoComplete="new-password"
          returnKeyType="next"
          returnKeyLabel={t('common.next')}
          submitBehavior="submit"
          onSubmitEditing={handlers.ON_FOCUS_CODE}
        />
        <CodeInput
          {...onPicture}
          {...fields.fieldPropsCode}
          inputRef={codeInputRef}
          label={labelOnPicture(t('auth.verify.code.email'))}
          hintText={t('auth.forgot.text.description')}
          hintTextColor={Colors.white}
          returnKeyType="done"
          returnKeyLabel={t('common.complete')}
          onSubmitEditing={form.submit}
        />
        <KivButton type={BUTTON_TYPE.SOLID} loading={form.isSubmitting} onPress={form.submit}>
          {t('common.complete')}
        </KivButton>
      </View>
    </AuthenticationFrame>
  );
});
