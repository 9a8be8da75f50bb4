/*
 * Shows a heading, an explanation and two ways on: to the sign-up screen, or back to the login by
 * closing. The parent owns `isVisible`, so both buttons go through `onCloseModal`.
 */
import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { navigate, ROUTE_NAME } from '@/Navigation/service';
import { TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

type Props = { isVisible: boolean; onCloseModal: () => void };

/** For an account that is locked or deleted for good. */
export const ModalPermanentLock = withMemo(({ isVisible, onCloseModal }: Props) => {
  const { styles } = useStyles();
  // Navigating does not change `isVisible`. Without the call to `onCloseModal` the notice would
  // still be set to show after the user has moved on to sign up.
  const signUp = () => {
    onCloseModal();
    navigate(ROUTE_NAME.SIGN_UP);
  };
  // The arrow function drops whatever the modal passes to its handler, so `onCloseModal` gets no
  // arguments from there.
  return (
    <Modal isVisible={isVisible} onBackdropPress={() => onCloseModal()} backdropDisabled>
      <View style={styles.card}>
        <KivText type={TEXT_TYPE.HEADING_2} accessibilityRole="header" style={styles.centred}>
          {t('login.account.permanent.delete')}
        </KivText>
        <KivText style={styles.muted}>{t('login.account.permanent.delete.description')}</KivText>
        <KivButton type={BUTTON_TYPE.SOLID} style={styles.cardButton} onPress={signUp}>
          {t('auth.signup')}
        </KivButton>
        <KivButton type={BUTTON_TYPE.ONLY_TEXT_SMALL} onPress={onCloseModal}>
          {t('common.close')}
        </KivButton>
      </View>
    </Modal>
  );
});
