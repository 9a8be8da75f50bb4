/*
 * Draws the dialog that asks a guest to sign in: a picture, a line of text and two buttons on a
 * card. It keeps no state of its own, so whoever renders it decides through `isVisible` when it
 * shows. A press on the backdrop and the "not now" button both end in `onCloseModal`, while the
 * sign-in button only navigates and leaves that callback alone.
 */
import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { t } from '@/Locales';
import { navigate, ROUTE_NAME } from '@/Navigation/service';
import { Images, TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

/**
 * The outer name picks the navigator and `screen` the page inside it.
 */
const openWelcome = () => navigate(ROUTE_NAME.AUTHENTICATION, { screen: ROUTE_NAME.WELCOME });

type Props = { isVisible: boolean; onCloseModal: () => void };

/** The change of route closes it after "Sign-in Now", as it does every dialog. */
export default function Invitation({ isVisible, onCloseModal }: Props) {
  const { styles } = useStyles();
  return (
    <Modal isVisible={isVisible} onBackdropPress={onCloseModal}>
      <View style={styles.card}>
        <KivImage source={Images.pigInRequireLogin} style={styles.picture} />
        <KivText type={TEXT_TYPE.HEADING_4} style={styles.description}>
          {t('require.login.description')}
        </KivText>
        <KivButton type={BUTTON_TYPE.SOLID} onPress={openWelcome}>
          {t('common.login.right.now')}
        </KivButton>
        <KivButton type={BUTTON_TYPE.ONLY_TEXT_SMALL} textStyle={styles.notNow} onPress={onCloseModal}>
          {t('common.not.now')}
        </KivButton>
      </View>
    </Modal>
  );
}
