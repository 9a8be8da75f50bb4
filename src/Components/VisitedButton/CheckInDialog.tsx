import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { dialogBox } from '@/Components/modalKit/dialogBox';
import { ModalAskLocationPermission } from '@/Components/ModalAskLocationPermission';
import { QuestionModal } from '@/Components/QuestionModal';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Images, TEXT_TYPE } from '@/Themes';

import { OUTCOME_TITLES, type CheckInOutcome } from './outcomes';

type Props = {
  outcome: CheckInOutcome;
  isVisible: boolean;
  onCloseModal: () => void;
  /** The user wants to rate the place. */
  onRating: () => void;
};

const useStyles = getStylesHook({
  box: { ...dialogBox, rowGap: 12 },
  text: { textAlign: 'center', lineHeight: 20 },
  sad: { width: 80, height: 80 },
  congrats: { width: 102, height: 80 },
  button: { width: 180 },
});

const TooFar = ({ isVisible, onCloseModal }: Pick<Props, 'isVisible' | 'onCloseModal'>) => {
  const { styles } = useStyles();
  return (
    <Modal isVisible={isVisible} onBackdropPress={onCloseModal}>
      <View style={styles.box}>
        <KivText type={TEXT_TYPE.TITLE_1} style={styles.text}>
          {t(OUTCOME_TITLES.far)}
        </KivText>
        <KivText type={TEXT_TYPE.BODY_2} style={styles.text}>
          {t('create.my.location.error.distance.size.description')}
        </KivText>
        <KivImage source={Images.goHuhu} style={styles.sad} resizeMode="contain" />
        <KivButton type={BUTTON_TYPE.OUTLINE_SMALL} style={styles.button} onPress={onCloseModal}>
          {t('common.close')}
        </KivButton>
      </View>
    </Modal>
  );
};

/** Tells how a check-in ended. */
const CheckInDialog = withMemo(({ outcome, isVisible, onCloseModal, onRating }: Props) => {
  const { styles } = useStyles();
  if (outcome === 'far') return <TooFar isVisible={isVisible} onCloseModal={onCloseModal} />;
  if (outcome === 'denied')
    return <ModalAskLocationPermission isVisible={isVisible} onCloseModal={onCloseModal} />;
  return (
    <QuestionModal
      visible={isVisible}
      questionText={t(OUTCOME_TITLES.done)}
      description={t('create.my.location.success.description')}
      sourceImage={Images.pitaCongrats}
      styleImage={styles.congrats}
      approveBtnText={t('common.rating')}
      onApprove={onRating}
      onReject={onCloseModal}
      onCloseModal={onCloseModal}
    />
  );
});

export default CheckInDialog;
