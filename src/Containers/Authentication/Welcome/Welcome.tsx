/*
 * Offers a guest signing in, signing up and the social accounts, with a language menu in the
 * header. Two hooks share the work: useWelcomeLogic navigates and keeps the flag of the lock
 * notice, and useLoginSocial runs the social sign-in. They meet in one callback, by which the
 * social hook makes the notice visible. loginSocialLoading covers the content meanwhile.
 */
import { View } from 'react-native';
import { BounceInRight } from 'react-native-reanimated';

import { KivButton } from '@/Components/KivButton';
import { LanguageMenuTooltip } from '@/Components/LanguageMenuTooltip';
import { VersionText } from '@/Components/VersionText';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { useLoginSocial } from '@/HOOK/useLoginSocial';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import type { Props } from '.';
import { AuthenticationFrame, FromFirstUse, LinkLine, OrLine, SocialButtons, textShade } from '../components';
import { ModalPermanentLock } from '../Login/components/ModalPermanentLock';
import { HeaderContent } from './components';
import { useWelcomeLogic } from './Welcome.logic';
import { useStyles } from './Welcome.styles';

/**
 * Marks the policy words in either language. There is no i flag here, so the letter case of the
 * translation has to match as well.
 */
const POLICY = /Terms, Conditions and Privacy Policy|Các điều khoản, điều kiện và Chính sách bảo mật/;

/**
 * Each button slides in for 400 ms after its own delay.
 */
const appear = (delay: number) => BounceInRight.delay(delay).duration(400);
/**
 * The delays put the buttons 100 ms apart, so the last starts at 300 ms and is done at 700 ms. map
 * also passes an index and the array, which appear ignores. The animations are built once for the
 * module, so a re-render makes no new ones.
 */
const [LOGIN, SIGN_UP, GOOGLE, APPLE] = [0, 100, 200, 300].map(appear);

/** The way in for guests. */
export const Welcome = withMemo((props: Props) => {
  const { styles } = useStyles();
  const { state, handlers } = useWelcomeLogic(props);
  // The social hook does not draw the notice itself. It reports a permanent lock through this
  // callback, which sets showPermanentLockModal.
  const { loginSocialHandlers, loginSocialLoading } = useLoginSocial({
    onShowPermanentLockModal: handlers.ON_SHOW_PERMANENT_LOCK_MODAL,
  });
  const languageMenu = (
    <LanguageMenuTooltip value={props.language} onChangeLanguage={handlers.ON_CHANGE_LANGUAGE} />
  );

  // entering lists the animations in the order Google, Apple. FromFirstUse leaves
  // ModalPermanentLock out until the flag is first set, then keeps it mounted, so that hiding it
  // only changes isVisible and the modal can still play its closing.
  return (
    <AuthenticationFrame
      isBusy={loginSocialLoading}
      iconBack="back"
      onGoBack={handlers.ON_GO_BACK}
      RightComponent={languageMenu}
    >
      <View style={styles.column}>
        <View>
          <HeaderContent />
          <View style={styles.buttons}>
            <KivButton type={BUTTON_TYPE.SOLID} entering={LOGIN} onPress={handlers.ON_GO_TO_LOGIN}>
              {t('auth.signin')}
            </KivButton>
            <KivButton
              type={BUTTON_TYPE.OUTLINE}
              entering={SIGN_UP}
              onPress={handlers.ON_NAVIGATE_TO_SIGN_UP}
            >
              {t('auth.signup')}
            </KivButton>
          </View>
          <OrLine />
          <SocialButtons
            onGoogle={loginSocialHandlers.ON_LOGIN_GOOGLE}
            onApple={loginSocialHandlers.ON_LOGIN_APPLE}
            entering={[GOOGLE, APPLE]}
          />
        </View>
        <View style={styles.foot}>
          <LinkLine text={t('auth.policy.welcome')} link={POLICY} onPress={handlers.ON_POLICY} />
          <VersionText style={textShade} />
        </View>
      </View>
      <FromFirstUse isUsed={state.showPermanentLockModal}>
        <ModalPermanentLock
          isVisible={state.showPermanentLockModal}
          onCloseModal={handlers.ON_HIDE_PERMANENT_LOCK_MODAL}
        />
      </FromFirstUse>
    </AuthenticationFrame>
  );
});
