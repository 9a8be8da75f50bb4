import { useImperativeHandle, useState, type Ref } from 'react';
import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { navigate, ROUTE_NAME, type RequireLoginModalRef } from '@/Navigation/service';
import { Images, TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

const openWelcome = () => navigate(ROUTE_NAME.AUTHENTICATION, { screen: ROUTE_NAME.WELCOME });

/** Invites guests to sign in. A change of route closes it, as it does every dialog. */
export const RequireLoginModal = withMemo(({ ref }: { ref?: Ref<RequireLoginModalRef> }) => {
  const { styles } = useStyles();
  const [isVisible, setModalVisible] = useState(false);
  const hideModal = () => setModalVisible(false);
  useImperativeHandle(
    ref,
    () => ({ showModal: () => setModalVisible(true), hideModal, setModalVisible }),
    [],
  );

  return (
    <Modal isVisible={isVisible} onBackdropPress={hideModal}>
      <View style={styles.card}>
        <KivImage source={Images.pigInRequireLogin} style={styles.picture} />
        <KivText type={TEXT_TYPE.HEADING_4} style={styles.description}>
          {t('require.login.description')}
        </KivText>
        <KivButton type={BUTTON_TYPE.SOLID} onPress={openWelcome}>
          {t('common.login.right.now')}
        </KivButton>
        <KivButton type={BUTTON_TYPE.ONLY_TEXT_SMALL} textStyle={styles.notNow} onPress={hideModal}>
          {t('common.not.now')}
        </KivButton>
      </View>
    </Modal>
  );
});

export default RequireLoginModal;
