/*
 * Asks for the code and shows the address it was sent to. Typed text passes through CodeInput,
 * which strips blanks and cuts it to length, before it reaches the form of useVerifyCodeLogic. The
 * return key and the button both call form.submit, while the resend button has a handler and a
 * busy flag of its own.
 */
import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, TEXT_TYPE } from '@/Themes';

import type { Props } from '.';
import { AuthenticationFrame, CodeInput, onPicture, textShade } from '../components';
import { useVerifyCodeLogic } from './VerifyCode.logic';
import { useStyles } from './VerifyCode.styles';

/** Proves with a code from a mail that the address of a new account is the user's. */
export const VerifyCode = withMemo((props: Props) => {
  const { styles } = useStyles();
  // email comes from the route params by way of the hook. It is shown in the text and also decides
  // whether a new code can be asked for.
  const { email, state, handlers, form, fieldPropsCode } = useVerifyCodeLogic(props);
  // The frame is covered only while the code is being checked. Asking for a new code just disables
  // its own button, so the user can go on typing. That button is also disabled without an email,
  // as there would be nowhere to send the code.
  return (
    <AuthenticationFrame title={t('auth.signup')} iconBack="back" isBusy={form.isSubmitting} isAtBottom>
      <KivText type={TEXT_TYPE.HEADING_2} color={Colors.white} accessibilityRole="header" style={textShade}>
        {t('auth.enter.verify.code')}
      </KivText>
      <KivText color={Colors.white} style={styles.description}>
        {`${t('common.enter.verification.code.description')} `}
        <KivText style={styles.accent}>{email}</KivText>
      </KivText>
      <CodeInput
        {...onPicture}
        {...fieldPropsCode}
        autoFocus
        returnKeyType="done"
        onSubmitEditing={form.submit}
      />
      <KivButton
        type={BUTTON_TYPE.ONLY_TEXT_SMALL}
        textColor={Colors.malibu}
        disabled={!email || state.isRequestingNewCode}
        style={styles.resend}
        onPress={handlers.ON_RESEND_CODE}
      >
        {t('common.resend.code.verification')}
      </KivButton>
      <KivButton type={BUTTON_TYPE.SOLID} onPress={form.submit}>
        {t('common.complete')}
      </KivButton>
    </AuthenticationFrame>
  );
});
