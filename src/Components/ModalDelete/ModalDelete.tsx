/*
 * Asks a question chosen by `type` and runs the answer only after the dialog has gone. Confirming
 * puts `onDelete` into a slot and closes; the modal's hide callback then runs what the slot holds.
 * Since hiding follows a cancel too, each way out has to settle the slot before it closes.
 */
import { View } from 'react-native';

import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { createChoiceSlot } from '@/Components/modalKit/choiceSlot';
import { DialogButtons } from '@/Components/modalKit/DialogButtons';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Images, TEXT_TYPE } from '@/Themes';

import { checkIsDangerButton, CONTENT_JSON, type MODAL_DELETE_TYPE } from './constants';
import { useStyles } from './styles';

export type ModalDeleteProps = {
  isVisible: boolean;
  /**
   * Picks the texts, the colour of the confirm button and its default label.
   */
  type: MODAL_DELETE_TYPE;
  /** Called once the dialog has gone. */
  onDelete: () => void;
  onCloseModal: () => void;
  /** The confirm button shows a spinner and takes no presses. */
  isDeleting?: boolean;
  /** Labels, already translated, of the cancel and the confirm button. */
  textBtnLeft?: string;
  textBtnRight?: string;
};

/**
 * Made once for the module, so all dialogs of this kind share it.
 */
const confirmation = createChoiceSlot();

/** Asks before something is deleted, left or given up. */
export const ModalDelete = withMemo((props: ModalDeleteProps) => {
  const { isVisible, type, onDelete, onCloseModal, isDeleting, textBtnLeft, textBtnRight } = props;
  const { styles } = useStyles();
  const { title, description } = CONTENT_JSON[type];
  const isDangerous = checkIsDangerButton(type);

  // Empties the slot first, as the hide callback that follows would run whatever is in it.
  const cancel = () => {
    confirmation.drop();
    onCloseModal();
  };
  const confirm = () => {
    // Must come before closing, so that the choice is in place when the dialog hides.
    confirmation.put(onDelete);
    onCloseModal();
  };

  // The slot is also emptied as the dialog is about to show, so nothing left from before can run.
  // The danger of the type decides the colour and the default label together: DELETE_POST gets an
  // orange Delete, DELETE_BOOKMARK the usual colour and Agree. A `textBtnRight` replaces the label
  // but not the colour.
  return (
    <Modal
      isVisible={isVisible}
      onBackdropPress={cancel}
      onModalWillShow={confirmation.drop}
      onModalHide={confirmation.run}
    >
      <View style={styles.box}>
        <KivText type={TEXT_TYPE.TITLE_1} style={styles.title}>
          {t(title)}
        </KivText>
        {description && <KivText style={styles.description}>{t(description)}</KivText>}
        <KivImage source={Images.pita_question} resizeMode="contain" style={styles.picture} />
        <DialogButtons
          cancelText={textBtnLeft}
          confirmText={textBtnRight ?? t(isDangerous ? 'common.delete' : 'common.agree')}
          color={isDangerous ? Colors.sunsetOrange : undefined}
          loading={isDeleting}
          onCancel={cancel}
          onConfirm={confirm}
        />
      </View>
    </Modal>
  );
});
