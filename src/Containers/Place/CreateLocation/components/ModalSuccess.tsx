import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Images, TEXT_TYPE } from '@/Themes';

import { useStyles } from '../CreateLocation.styles';

type Props = {
  isVisible: boolean;
  isUpdate: boolean;
  onCloseModal: () => void;
  onReviewLocation: () => void;
};

/** Tells what happens with the place now. Every way out leaves the form too. */
export const ModalSuccess = withMemo(({ isVisible, isUpdate, onCloseModal, onReviewLocation }: Props) => {
  const { styles, dynamicColors } = useStyles();
  return (
    <Modal isVisible={isVisible} onBackdropPress={onCloseModal}>
      <View style={styles.success}>
        <KivImage
          source={isUpdate ? Images.go_notify : Images.pigRate5}
          resizeMode="contain"
          style={styles.successPicture}
        />
        <KivText type={TEXT_TYPE.HEADING_4} style={styles.successText} accessibilityRole="header">
          {t(isUpdate ? 'edit.location.success' : 'create.location.success.title')}
        </KivText>
        <KivText type={TEXT_TYPE.TITLE_1} color={dynamicColors.gray} style={styles.successText}>
          {t(isUpdate ? 'edit.location.success.description' : 'create.location.success.description')}
        </KivText>
        {!isUpdate && (
          <>
            <KivText type={TEXT_TYPE.TITLE_1} style={styles.successText}>
              {t('create.my.location.success.description')}
            </KivText>
            <KivButton type={BUTTON_TYPE.SOLID} style={styles.successButton} onPress={onReviewLocation}>
              {t('create.location.rate.location')}
            </KivButton>
          </>
        )}
        <KivButton type={BUTTON_TYPE.OUTLINE} style={styles.successButton} onPress={onCloseModal}>
          {t('common.close')}
        </KivButton>
      </View>
    </Modal>
  );
});
