/*
 * Lays out the email and password fields, the forgotten-password link, the sign-in button, the
 * social buttons and the line to sign up. Form, field props and handlers come in through the props
 * from `useLoginLogic`, and nothing is kept here. "Next" on the email field calls
 * `ON_FOCUS_PASSWORD`; "done" on the password field and the sign-in button share `form.submit`.
 */
import { View } from 'react-native';
import { BounceInRight } from 'react-native-reanimated';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KeepClear } from '@/Components/KeepClear';
import { KivButton } from '@/Components/KivButton';
import { KivInput } from '@/Components/KivInput';
import { KivInputPassword } from '@/Components/KivInputPassword';
import { KivText } from '@/Components/KivText';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { IS_ANDROID } from '@/Constants/platform';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';

import { LinkLine, onPicture, OrLine, SocialButtons } from '@/Containers/Authentication/components';
import type { useLoginLogic } from '../Login.logic';
import { useStyles } from '../Login.styles';

/**
 * Both times are in milliseconds: with a delay of 200 the bounce starts at 200 and ends at 600.
 */
const appear = (delay: number) => BounceInRight.delay(delay).duration(400);
/**
 * Built once when the module loads, so renders reuse the same animations. The delays stagger the
 * entrance: sign-in first, then Google, then Apple.
 */
const [SIGN_IN, GOOGLE, APPLE] = [100, 200, 300].map(appear);

/**
 * Taken from the hook's return type, so a renamed field there becomes a type error here.
 */
type Logic = ReturnType<typeof useLoginLogic>;
type Props = Pick<Logic, 'pwRef' | 'form' | 'handlers' | 'fieldPropsEmail' | 'fieldPropsPassword'> & {
  onGoogle: () => void;
  onApple: () => void;
};

export function LoginForm(props: Props) {
  const { styles } = useStyles();
  const { form, handlers } = props;
  // Order matters in the spreads: field props override `onPicture`, and the attributes written
  // after them override both. `submitBehavior="submit"` keeps the email field from blurring, so
  // the keyboard stays up while the focus moves to the password.
  return (
    <View>
      <KeepClear style={styles.fields}>
        <KivInput
          {...onPicture}
          {...props.fieldPropsEmail}
          placeholder={t('auth.email')}
          accessibilityLabel={t('auth.email')}
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="email"
          keyboardType={IS_ANDROID ? 'default' : 'email-address'}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={handlers.ON_FOCUS_PASSWORD}
          onFocus={handlers.ON_INPUT_FOCUS}
        />
        <KivInputPassword
          {...onPicture}
          {...props.fieldPropsPassword}
          inputRef={props.pwRef}
          placeholder={t('auth.password')}
          accessibilityLabel={t('auth.password')}
          autoComplete="current-password"
          returnKeyType="done"
          onSubmitEditing={form.submit}
          onFocus={handlers.ON_INPUT_FOCUS}
        />
      </KeepClear>
      <KeepClear style={styles.forgot}>
        <ButtonPreventDoubleClick
          accessibilityRole="link"
          style={styles.forgotLink}
          onPress={handlers.ON_FORGOT_PASSWORD}
        >
          <KivText type={TEXT_TYPE.TITLE_1} style={styles.link}>
            {t('auth.forgot.password')}
          </KivText>
        </ButtonPreventDoubleClick>
      </KeepClear>
      <KivButton type={BUTTON_TYPE.SOLID} entering={SIGN_IN} onPress={form.submit}>
        {t('auth.signin')}
      </KivButton>
      <OrLine />
      <SocialButtons onGoogle={props.onGoogle} onApple={props.onApple} entering={[GOOGLE, APPLE]} />
      <View style={styles.signUp}>
        <LinkLine
          text={t('auth.login.not.have.account')}
          link={t('auth.signup')}
          onPress={handlers.ON_NAVIGATE_TO_SIGN_UP}
        />
      </View>
    </View>
  );
}
