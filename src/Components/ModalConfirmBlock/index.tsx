/*
 * Shows a picture, a title and an explanation above two buttons, and passes the answer straight to
 * its caller. It holds no state and does not know who is to be blocked; `useBlockUser` keeps that.
 */
import { View } from 'react-native';

import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { DialogButtons } from '@/Components/modalKit/DialogButtons';
import { dialogBox } from '@/Components/modalKit/dialogBox';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Images, TEXT_TYPE } from '@/Themes';

/**
 * `more` is laid over `text` for the explanation, which so keeps the centring and the line height
 * and gains 8 above it.
 */
const useStyles = getStylesHook({
  box: dialogBox,
  picture: { width: 80, height: 80, marginBottom: 12 },
  text: { textAlign: 'center', lineHeight: 22 },
  more: { marginTop: 8 },
  buttons: { marginTop: 16 },
});

type ModalConfirmBlockProps = {
  isVisible: boolean;
  /**
   * Serves the cancel button and a press beside the dialog alike; both mean no.
   */
  onCloseModal: () => void;
  /** Closes the dialog itself. */
  onBlock: () => void;
};

/** Asks before somebody is blocked. */
export const ModalConfirmBlock = withMemo(({ isVisible, onCloseModal, onBlock }: ModalConfirmBlockProps) => {
  const { styles } = useStyles();
  // Nothing is tied to the hiding of the dialog here: `onBlock` runs at the press, unlike the
  // confirmation in `ModalDelete`.
  return (
    <Modal isVisible={isVisible} onBackdropPress={onCloseModal}>
      <View style={styles.box}>
        <KivImage source={Images.pita_block} resizeMode="contain" style={styles.picture} />
        <KivText type={TEXT_TYPE.TITLE_1} style={styles.text}>
          {t('profile.block.title')}
        </KivText>
        <KivText type={TEXT_TYPE.BODY_2} style={[styles.text, styles.more]}>
          {t('profile.block.content')}
        </KivText>
        <DialogButtons
          confirmText={t('common.block')}
          color={Colors.sunsetOrange}
          style={styles.buttons}
          onCancel={onCloseModal}
          onConfirm={onBlock}
        />
      </View>
    </Modal>
  );
});
