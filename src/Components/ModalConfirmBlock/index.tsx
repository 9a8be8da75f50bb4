import { View } from 'react-native';

import { KeepClear } from '@/Components/KeepClear';
import { KivButton } from '@/Components/KivButton';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { Row } from '@/Components/Row';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Images, Metrics, Size, TEXT_TYPE } from '@/Themes';

const useStyles = getStylesHook({
  box: {
    _width: Metrics.screenWidth - Size.width80,
    alignItems: 'center',
    padding: 20,
    borderRadius: 12,
    backgroundColor: Colors.white4,
    dark: {
      _shadowColor: Colors.white,
      shadowOffset: { width: 0, height: 0 },
      shadowOpacity: 0.25,
      shadowRadius: 2.5,
      elevation: 2,
    },
  },
  picture: { width: 80, height: 80, marginBottom: 12 },
  text: { textAlign: 'center', lineHeight: 22 },
  buttons: { columnGap: 16, marginTop: 16 },
  button: { minWidth: 90, shadowOpacity: 0, elevation: 0 },
});

export type ModalConfirmBlockProps = {
  isVisible: boolean;
  onCloseModal: () => void;
  /** Closes the dialog itself. */
  onBlock: () => void;
};

/** Asks before somebody is blocked. */
export const ModalConfirmBlock = withMemo(({ isVisible, onCloseModal, onBlock }: ModalConfirmBlockProps) => {
  const { styles, dynamicColors } = useStyles();
  return (
    <Modal isVisible={isVisible} onBackdropPress={onCloseModal}>
      <View style={styles.box}>
        <KivImage source={Images.pita_block} resizeMode="contain" style={styles.picture} />
        <KivText type={TEXT_TYPE.TITLE_1} style={styles.text}>
          {t('profile.block.title')}
        </KivText>
        <KivText type={TEXT_TYPE.BODY_2} style={styles.text}>
          {t('profile.block.content')}
        </KivText>
        <KeepClear>
          <Row justifyContent="center" style={styles.buttons}>
            <KivButton
              type={BUTTON_TYPE.OUTLINE_SMALL}
              color={dynamicColors.azureRadiance}
              textColor={dynamicColors.azureRadiance}
              style={styles.button}
              onPress={onCloseModal}
            >
              {t('common.cancel')}
            </KivButton>
            <KivButton
              type={BUTTON_TYPE.SOLID_SMALL}
              color={Colors.sunsetOrange}
              textColor={Colors.white}
              style={styles.button}
              onPress={onBlock}
            >
              {t('common.block')}
            </KivButton>
          </Row>
        </KeepClear>
      </View>
    </Modal>
  );
});
