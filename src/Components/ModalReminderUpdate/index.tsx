import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Images, TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

type Props = {
  visible: boolean;
  /** For a press beside the dialog, the only way to put the update off. */
  onCloseModal: () => void;
  onSubmit: () => void;
};

/** Tells that a newer version of the app is in the store. */
export const ModalReminderUpdate = withMemo(({ visible, onCloseModal, onSubmit }: Props) => {
  const { styles } = useStyles();
  return (
    <Modal isVisible={visible} onBackdropPress={onCloseModal}>
      <View style={styles.box}>
        <KivText type={TEXT_TYPE.TITLE_1} style={styles.title}>
          {t('reminder.update.title')}
        </KivText>
        <KivText style={styles.content}>{t('reminder.update.content')}</KivText>
        <KivImage source={Images.empty_data_bookmark} style={styles.picture} resizeMode="contain" />
        <KivButton type={BUTTON_TYPE.SOLID} style={styles.button} onPress={onSubmit}>
          {t('common.update')}
        </KivButton>
      </View>
    </Modal>
  );
});

export default ModalReminderUpdate;
