import { View } from 'react-native';

import { KivInput } from '@/Components/KivInput';
import { KivText } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { DialogButtons } from '@/Components/modalKit/DialogButtons';
import { dialogBox } from '@/Components/modalKit/dialogBox';
import { TEXT_LENGTH } from '@/Config/textLengths';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { useForm } from '@/HOOK/useForm';
import { useFormLock } from '@/HOOK/useFormLock';
import { useTextDraft } from '@/HOOK/useTextDraft';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { ProfileActions } from '@/State/Profile';
import { Colors, TEXT_TYPE } from '@/Themes';
import { getFieldProps } from '@/Utils/forms';
import { tellFailure } from '@/Utils/tellFailure';
import { required, validator } from '@/Utils/validation';

const useStyles = getStylesHook({
  panel: { ...dialogBox, alignItems: 'stretch' },
  field: { height: 120, paddingVertical: 12, textAlignVertical: 'top' },
  count: { alignSelf: 'flex-end', marginVertical: 8 },
});

const validate = validator({ bio: [required('errors.modal.description.require')] });

type Props = { isVisible: boolean; initValue: string; onCloseModal: () => void };

/** Asks the user for a few words about themselves. */
const ModalChangeIntroduction = withMemo(({ isVisible, initValue, onCloseModal }: Props) => {
  const { styles } = useStyles();
  const dispatch = useAppDispatch();
  const { text, keepText } = useTextDraft('bio', initValue);
  const giveUp = () => {
    keepText();
    onCloseModal();
  };
  const form = useForm({ bio: text }, validate, async ({ bio }) => {
    if (bio === initValue) return giveUp();
    const error = await new Promise<unknown>((callback) =>
      dispatch(ProfileActions.updateProfileRequest({ data: { bio }, callback })),
    );
    if (error) tellFailure(error);
    else giveUp();
  });
  // What is typed into it while an answer is on its way would go with that.
  const close = () => {
    if (!form.isSubmitting) onCloseModal();
  };
  const fieldProps = getFieldProps('bio', form);
  const pointerEvents = useFormLock(form.isSubmitting);
  const length = form.values.bio.trim().length;

  return (
    <Modal isVisible={isVisible} avoidKeyboard onBackdropPress={close} onModalHide={form.reset}>
      <View style={styles.panel}>
        <View pointerEvents={pointerEvents}>
          <KivInput
            {...fieldProps}
            onChangeText={(bio) => {
              fieldProps.onChangeText(bio);
              keepText(bio);
            }}
            label={{ name: t('modal.profile.bio') }}
            placeholder={t('modal.profile.bio.placeholder')}
            multiline
            maxLength={TEXT_LENGTH.MAX_BIO}
            style={styles.field}
          />
        </View>
        <KivText type={TEXT_TYPE.TIPS_2} color={Colors.gray} style={styles.count}>
          {`${length}/${TEXT_LENGTH.MAX_BIO}`}
        </KivText>
        <DialogButtons
          onCancel={() => !form.isSubmitting && giveUp()}
          confirmText={t('common.save')}
          disabled={length === 0}
          loading={form.isSubmitting}
          onConfirm={() => void form.submit()}
        />
      </View>
    </Modal>
  );
});
export default ModalChangeIntroduction;
