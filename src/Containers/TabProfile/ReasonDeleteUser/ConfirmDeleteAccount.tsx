/*
 * Shows the dialog that stands between the reasons and the deletion. One modal holds two contents,
 * the warning with its picture and the password field, and the hook's isAsking picks between them.
 * The confirm button and the keyboard's submit key both run goOn, so they can't differ in what
 * they check or send. Cancelling and pressing the backdrop likewise share close.
 */
import { View } from 'react-native';

import { KivImage } from '@/Components/KivImage';
import { KivInputPassword } from '@/Components/KivInputPassword';
import { KivText } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { DialogButtons } from '@/Components/modalKit/DialogButtons';
import { TEXT_LENGTH } from '@/Config/textLengths';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Images, TEXT_TYPE } from '@/Themes';
import { getFieldProps } from '@/Utils/forms';

import { useConfirmDeleteAccountLogic, type ConfirmDeleteAccountProps } from './ConfirmDeleteAccount.logic';
import { useStyles } from './ReasonDeleteUser.styles';

/** Asks whether the account shall really go, and for its password. */
export const ConfirmDeleteAccount = withMemo((props: ConfirmDeleteAccountProps) => {
  const { styles } = useStyles();
  // The hook gets the whole props object but leaves isVisible alone; visibility is the parent's,
  // and close only asks for it through onCloseModal.
  const { form, isAsking, close, goOn } = useConfirmDeleteAccountLogic(props);
  // Built in both steps, though only the password step spreads it into an input. The name must
  // match the key in the form's initial values, which is also the key that a refusal puts its
  // error on.
  const password = getFieldProps('password', form);
  // The buttons stay outside the condition, so they keep their place while the content above them
  // changes; only the confirm text depends on the step. Their loading flag is the same
  // isSubmitting that makes close do nothing.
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
        <DialogButtons
          confirmText={t(isAsking ? 'profile.delete.account.confirm.password.button' : 'common.continue')}
          color={Colors.sunsetOrange}
          loading={form.isSubmitting}
          onCancel={close}
          onConfirm={goOn}
        />
      </View>
    </Modal>
  );
});
