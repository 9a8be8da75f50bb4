import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivInput } from '@/Components/KivInput';
import { KivText } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { TEXT_LENGTH } from '@/Config/textLengths';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { keyboard } from '@/Device/keyboard';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { useForm } from '@/HOOK/useForm';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { ProfileActions } from '@/State/Profile';
import { Colors, Metrics, Size, TEXT_TYPE } from '@/Themes';
import { getFieldProps } from '@/Utils/forms';
import { tellFailure } from '@/Utils/tellFailure';
import { required, validator } from '@/Utils/validation';

const useStyles = getStylesHook({
  panel: {
    _width: Metrics.screenWidth - Size.width40,
    padding: 16,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  field: { height: 120, paddingVertical: 12, textAlignVertical: 'top' },
  count: { alignSelf: 'flex-end', marginVertical: 8 },
  buttons: { flexDirection: 'row', columnGap: 12 },
  button: { flex: 1, height: 44 },
});

const validate = validator({ bio: [required('errors.modal.description.require')] });

type Props = { isVisible: boolean; initValue: string; onCloseModal: () => void };

/** Asks the user for a few words about themselves. */
const ModalChangeIntroduction = withMemo(({ isVisible, initValue, onCloseModal }: Props) => {
  const { styles } = useStyles();
  const dispatch = useAppDispatch();
  const form = useForm({ bio: initValue }, validate, async ({ bio }) => {
    keyboard.dismiss();
    if (bio === initValue) return onCloseModal();
    const error = await new Promise<unknown>((callback) =>
      dispatch(ProfileActions.updateProfileRequest({ data: { bio }, callback })),
    );
    if (error) tellFailure(error);
    else onCloseModal();
  });
  // What is typed into it while an answer is on its way would go with that.
  const close = () => {
    if (!form.isSubmitting) onCloseModal();
  };
  const length = form.values.bio.trim().length;

  return (
    <Modal isVisible={isVisible} avoidKeyboard onBackdropPress={close} onModalHide={form.reset}>
      <View style={styles.panel}>
        <KivInput
          {...getFieldProps('bio', form)}
          label={{ name: t('modal.profile.bio') }}
          placeholder={t('modal.profile.bio.placeholder')}
          multiline
          maxLength={TEXT_LENGTH.MAX_BIO}
          style={styles.field}
        />
        <KivText type={TEXT_TYPE.TIPS_2} color={Colors.gray} style={styles.count}>
          {`${length}/${TEXT_LENGTH.MAX_BIO}`}
        </KivText>
        <View style={styles.buttons}>
          <KivButton type={BUTTON_TYPE.OUTLINE_SMALL} style={styles.button} onPress={close}>
            {t('common.cancel')}
          </KivButton>
          <KivButton
            type={BUTTON_TYPE.SOLID_SMALL}
            disabled={length === 0}
            loading={form.isSubmitting}
            style={styles.button}
            onPress={() => void form.submit()}
          >
            {t('common.save')}
          </KivButton>
        </View>
      </View>
    </Modal>
  );
});
export default ModalChangeIntroduction;
