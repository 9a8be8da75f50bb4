/*
 * Asks the user to let the app read the position. The caller owns the visibility, so
 * `onCloseModal` has to turn `isVisible` off. Declining and pressing beside the dialog only close
 * it, while allowing closes it first and then goes on to the permission itself.
 */
import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { links } from '@/Device/links';
import { position } from '@/Device/position';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Images, TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

type Props = { isVisible: boolean; onCloseModal: () => void };

/** Shown when the position may not be read. */
export const ModalAskLocationPermission = withMemo(({ isVisible, onCloseModal }: Props) => {
  const { styles } = useStyles();
  // Closes before asking, so the dialog does not wait for the answer.
  const allow = async () => {
    onCloseModal();
    // A request that fails counts as a refusal. Either way the settings are opened, where the user
    // can still grant the permission.
    if (!(await position.allow().catch(() => false))) void links.openSettings();
  };
  return (
    <Modal isVisible={isVisible} onBackdropPress={onCloseModal}>
      <View style={styles.box}>
        <KivText type={TEXT_TYPE.TITLE_1} style={styles.title}>
          {t('modal.ask.location.permission.title')}
        </KivText>
        <KivImage source={Images.map2} style={styles.picture} resizeMode="contain" />
        <KivButton type={BUTTON_TYPE.SOLID} style={styles.button} onPress={() => void allow()}>
          {t('common.allow')}
        </KivButton>
        <KivButton type={BUTTON_TYPE.OUTLINE} style={[styles.button, styles.quiet]} onPress={onCloseModal}>
          {t('common.no.thank')}
        </KivButton>
      </View>
    </Modal>
  );
});
