/*
 * Shows the form for a new account, with a consent line and a way over to signing in.
 * useSignUpLogic owns the form, the refs and the handlers, and the view spreads the field props it
 * returns into the inputs. The return key leads from name to email to password, where it calls the
 * same form.submit as the button. While form.isSubmitting holds, AuthenticationFrame covers the
 * content.
 */
import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivInput } from '@/Components/KivInput';
import { KivInputPassword } from '@/Components/KivInputPassword';
import { VersionText } from '@/Components/VersionText';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { IS_ANDROID } from '@/Constants/platform';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import type { Props } from '.';
import { AuthenticationFrame, labelOnPicture, LinkLine, onPicture, textShade } from '../components';
import { useSignUpLogic } from './SignUp.logic';
import { useStyles } from './SignUp.styles';

/**
 * Both wordings stand in one pattern, so the link is marked in either language and in any letter
 * case. LinkLine builds its own RegExp from this one, which keeps the i flag. If a translation
 * changes these words, nothing stands out any more, though the whole line can still be pressed.
 */
const POLICY = /Các điều khoản, điều kiện và Chính sách bảo mật|Terms, Conditions and Privacy Policy/i;

/**
 * isRequire comes after the spread, so it wins over one set by labelOnPicture.
 */
const label = (name: string) => ({ ...labelOnPicture(name), isRequire: true });

export const SignUp = withMemo((props: Props) => {
  const { styles } = useStyles();
  const { form, handlers, ...fields } = useSignUpLogic(props);
  // With submitBehavior "submit" the return key does not blur the field, so the keyboard stays up
  // while the focus moves on. Props written after the spreads win over those from onPicture and
  // the field props.
  return (
    <AuthenticationFrame title={t('auth.signup')} iconBack="back" isBusy={form.isSubmitting} isAtBottom>
      <View style={styles.fields}>
        <KivInput
          {...onPicture}
          {...fields.fieldPropsName}
          label={label(t('common.display.name'))}
          placeholder={t('common.enter.your.name')}
          autoFocus
          autoComplete="name"
          autoCapitalize="words"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={handlers.ON_FOCUS_EMAIL}
        />
        <KivInput
          {...onPicture}
          {...fields.fieldPropsEmail}
          inputRef={fields.emailInputRef}
          label={label('Email')}
          placeholder={t('common.enter.your.email')}
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="email"
          keyboardType={IS_ANDROID ? 'default' : 'email-address'}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={handlers.ON_FOCUS_PASSWORD}
        />
        <KivInputPassword
          {...onPicture}
          {...fields.fieldPropsPassword}
          inputRef={fields.pwRef}
          label={label(t('common.create.password'))}
          placeholder={t('common.enter.your.password')}
          autoComplete="new-password"
          returnKeyType="done"
          onSubmitEditing={form.submit}
        />
      </View>
      <KivButton type={BUTTON_TYPE.SOLID} onPress={form.submit}>
        {t('auth.signup')}
      </KivButton>
      <View style={styles.consent}>
        <LinkLine text={t('auth.policy.sign.up')} link={POLICY} onPress={handlers.ON_NAVIGATE_TO_POLICY} />
      </View>
      <LinkLine
        text={`${t('common.you.have.an.account.question')} ${t('auth.signin')}`}
        link={t('auth.signin')}
        onPress={handlers.ON_NAVIGATE_TO_SIGN_IN}
      />
      <VersionText style={textShade} />
    </AuthenticationFrame>
  );
});
