import { View } from 'react-native';

import { KeepClear } from '@/Components/KeepClear';
import { KivButton } from '@/Components/KivButton';
import { KivImage } from '@/Components/KivImage';
import { KivInputPassword } from '@/Components/KivInputPassword';
import { KivText } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { TEXT_LENGTH } from '@/Config/textLengths';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Images, TEXT_TYPE } from '@/Themes';
import { getFieldProps } from '@/Utils/forms';

import { useConfirmDeleteAccountLogic, type ConfirmDeleteAccountProps } from './ConfirmDeleteAccount.logic';
import { useStyles } from './ReasonDeleteUser.styles';

/** Asks whether the account shall really go, and for its password. */
export const ConfirmDeleteAccount = withMemo((props: ConfirmDeleteAccountProps) => {
  const { styles, dynamicColors } = useStyles();
  const { form, isAsking, close, goOn } = useConfirmDeleteAccountLogic(props);
  const password = getFieldProps('password', form);
  return (
    <Modal isVisible={props.isVisible} avoidKeyboard onBackdropPress={close}>
      <View style={styles.card}>
        {isAsking ? (
          <>
            <KivText type={TEXT_TYPE.TITLE_1} style={styles.cardText}>
              {t('profile.delete.account.confirm.password.description')}
            </KivText>
            <KivInputPassword
              {...password}
              label={{ name: t('profile.password') }}
              placeholder={t('auth.forgot.password.enter.password')}
              autoFocus
              autoComplete="current-password"
              maxLength={TEXT_LENGTH.MAX_PASSWORD}
              containerStyle={styles.password}
              onSubmitEditing={goOn}
            />
          </>
        ) : (
          <>
            <KivImage source={Images.delete_account} resizeMode="contain" style={styles.picture} />
            <KivText type={TEXT_TYPE.TITLE_1} style={styles.cardText}>
              {t('profile.delete.account.confirm')}
            </KivText>
            <KivText style={styles.cardText}>{t('profile.delete.account.confirm.description')}</KivText>
          </>
        )}
        <KeepClear style={styles.buttons}>
          <KivButton
            type={BUTTON_TYPE.OUTLINE_SMALL}
            color={dynamicColors.azureRadiance}
            textColor={dynamicColors.azureRadiance}
            disabled={form.isSubmitting}
            style={styles.button}
            onPress={close}
          >
            {t('common.cancel')}
          </KivButton>
          <KivButton
            type={BUTTON_TYPE.SOLID_SMALL}
            color={Colors.sunsetOrange}
            textColor={Colors.white}
            loading={form.isSubmitting}
            style={styles.button}
            onPress={goOn}
          >
            {t(isAsking ? 'profile.delete.account.confirm.password.button' : 'common.continue')}
          </KivButton>
        </KeepClear>
      </View>
    </Modal>
  );
});
