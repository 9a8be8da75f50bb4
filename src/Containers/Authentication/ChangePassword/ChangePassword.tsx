/*
 * Draws the form for changing a password: two password fields and a save button in the common
 * frame. Values, errors and the request come from useChangePasswordLogic, and the screen keeps no
 * state of its own.
 */
import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivInputPassword } from '@/Components/KivInputPassword';
import { TEXT_LENGTH } from '@/Config/textLengths';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import { FormFrame, NewPasswordInput } from '../components';
import { useChangePasswordLogic } from './ChangePassword.logic';
import { useStyles } from './ChangePassword.styles';

export const ChangePassword = withMemo(() => {
  const { styles } = useStyles();
  // The field props are spread first on each input, so a prop written out after them wins over one
  // of the same name.
  const { form, fieldPropsCurrent, fieldPropsNew } = useChangePasswordLogic();
  // Both keyboards and the button call the same form.submit. Submitting from the current password
  // therefore does not move on to the new one; if that is still empty, it is left to the rules in
  // validate.
  return (
    <FormFrame title={t('profile.change.password')} containerStyle={styles.header}>
      <View style={styles.fields}>
        <KivInputPassword
          {...fieldPropsCurrent}
          label={{ name: t('profile.change.password.old.password') }}
          placeholder={t('auth.forgot.password.enter.password')}
          autoFocus
          autoComplete="current-password"
          maxLength={TEXT_LENGTH.MAX_PASSWORD}
          returnKeyType="done"
          onSubmitEditing={form.submit}
        />
        <NewPasswordInput
          {...fieldPropsNew}
          label={{ name: t('profile.change.password.new.password') }}
          placeholder={t('profile.password')}
          onSubmitEditing={form.submit}
        />
      </View>
      <KivButton
        type={BUTTON_TYPE.SOLID}
        loading={form.isSubmitting}
        style={styles.save}
        onPress={form.submit}
      >
        {t('common.save')}
      </KivButton>
    </FormFrame>
  );
});
