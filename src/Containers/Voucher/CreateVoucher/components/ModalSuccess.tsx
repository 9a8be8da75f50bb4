import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Images, TEXT_TYPE } from '@/Themes';

import { useStyles } from '../CreateVoucher.styles';

type Props = { isVisible: boolean; onClose: () => void };

/** Tells that the voucher is there. Every way out leaves the form too. */
export const ModalSuccess = withMemo(({ isVisible, onClose }: Props) => {
  const { styles, dynamicColors } = useStyles();
  return (
    <Modal isVisible={isVisible} backdropDisabled onBackdropPress={onClose}>
      <View style={styles.success}>
        <KivText type={TEXT_TYPE.TITLE_1} style={styles.successText}>
          {t('voucher.create.success.title')}
        </KivText>
        <KivText style={styles.successText}>{t('voucher.create.success.description')}</KivText>
        <KivImage source={Images.pitaCongrats} resizeMode="contain" style={styles.successPicture} />
        <KivButton
          type={BUTTON_TYPE.OUTLINE_SMALL}
          color={dynamicColors.azureRadiance}
          textColor={dynamicColors.azureRadiance}
          onPress={onClose}
        >
          {t('common.close')}
        </KivButton>
      </View>
    </Modal>
  );
});
