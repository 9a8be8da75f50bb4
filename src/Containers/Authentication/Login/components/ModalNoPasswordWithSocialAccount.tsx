/*
 * Shows a card with an explanation, a button to create a password and the two social sign-in
 * buttons. Visibility belongs to the parent, so a press on the backdrop only asks for closing
 * through `onCloseModal`. The social buttons ask for the same and then wait before they start the
 * sign-in, whereas creating a password calls its callback directly and leaves any closing to it.
 */
import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { textStyle } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { ParsedText } from '@/Components/ParsedText';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { useColors } from '@/HOOK/useColors';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';

import { SocialButtons } from '@/Containers/Authentication/components';
import { useStyles } from './styles';

type Props = {
  visible: boolean;
  onCloseModal: () => void;
  onContinueWithGoogle: () => void;
  onContinueWithApple: () => void;
  onCreateAccount: () => void;
};

/** How long the notice takes to close, in milliseconds: the system's sign-in must not open under it. */
const HIDING_TIME = 300;

/** For an account that was made with Google or Apple and has no password yet. */
export const ModalNoPasswordWithSocialAccount = withMemo((props: Props) => {
  const { styles } = useStyles();
  const { mineShaft, azureRadiance } = useColors();
  // Only the font family is borrowed from the title style; the highlighted words take no size from
  // it.
  const { fontFamily } = textStyle[TEXT_TYPE.TITLE_1];
  // Builds a press handler and runs nothing yet. On a press the notice is told to close at once,
  // and `signIn` follows 300 ms later.
  const closeAnd = (signIn: () => void) => () => {
    props.onCloseModal();
    setTimeout(signIn, HIDING_TIME);
  };
  // The patterns are case-sensitive: "Or" is highlighted, a lower-case "or" is not.
  return (
    <Modal isVisible={props.visible} onBackdropPress={props.onCloseModal}>
      <View style={styles.card}>
        <ParsedText
          lineHeight={22}
          style={styles.centred}
          parse={[
            { pattern: /Google|Apple|Or|Hoặc/, style: { fontFamily, color: mineShaft } },
            { pattern: /Tavuro/, style: { fontFamily, color: azureRadiance } },
          ]}
        >
          {t('login.verify.social.account.description')}
        </ParsedText>
        <KivButton type={BUTTON_TYPE.SOLID} style={styles.cardButton} onPress={props.onCreateAccount}>
          {t('common.create.password')}
        </KivButton>
        <SocialButtons
          onGoogle={closeAnd(props.onContinueWithGoogle)}
          onApple={closeAnd(props.onContinueWithApple)}
        />
      </View>
    </Modal>
  );
});
