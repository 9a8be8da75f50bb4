import { useState } from 'react';
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { CheckBox } from '@/Components/CheckBox';
import { KivButton } from '@/Components/KivButton';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { dialogBox } from '@/Components/modalKit/dialogBox';
import { useOpening } from '@/Components/modalKit/useOpening';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { VoucherActions, VoucherSelectors } from '@/State/Voucher';
import { Images, TEXT_TYPE } from '@/Themes';

const useStyles = getStylesHook({
  card: { ...dialogBox, rowGap: 12 },
  text: { textAlign: 'center' },
  picture: { width: 110, height: 110 },
  choice: { flexDirection: 'row', alignItems: 'center', columnGap: 8, minHeight: 44 },
  close: { width: 120 },
});

/** Says what happens with a new voucher before its form opens, until the user has had enough of it. */
export const useModalNotification = () => {
  const { styles } = useStyles();
  const dispatch = useAppDispatch();
  const isWanted = useAppSelector(VoucherSelectors.selectShouldShowModalNotification);
  const [isEnough, setEnough] = useState(false);
  const notice = useOpening();

  const openForm = () => push(ROUTE_NAME.CREATE_VOUCHER);
  const goOn = () => {
    if (isEnough) dispatch(VoucherActions.setShouldShowModalNotification(false));
    notice.close();
    openForm();
  };
  const renderModalNotification = () =>
    notice.isNeeded && (
      <Modal isVisible={notice.isVisible} backdropDisabled onBackdropPress={notice.close}>
        <View style={styles.card}>
          <KivText type={TEXT_TYPE.TITLE_1} style={styles.text}>
            {t('common.notification.from.tavuro')}
          </KivText>
          <KivText style={styles.text}>{t('voucher.notification.create.voucher')}</KivText>
          <KivImage source={Images.go_notify} resizeMode="contain" style={styles.picture} />
          <ButtonPreventDoubleClick
            style={styles.choice}
            accessibilityRole="checkbox"
            aria-checked={isEnough}
            onPress={() => setEnough(!isEnough)}
          >
            <CheckBox selected={isEnough} />
            <KivText>{t('common.not.show.again')}</KivText>
          </ButtonPreventDoubleClick>
          <KivButton type={BUTTON_TYPE.OUTLINE_SMALL} style={styles.close} onPress={goOn}>
            {t('common.close')}
          </KivButton>
        </View>
      </Modal>
    );
  return { renderModalNotification, ON_CREATE_VOUCHER: isWanted ? notice.open : openForm };
};
