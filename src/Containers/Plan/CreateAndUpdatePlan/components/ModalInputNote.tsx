/*
 * Shows a sheet from the bottom in which the note of one place is written. ModalInputNote holds
 * the typed text and decides what is saved; Note draws the sheet and passes each change up. Saving
 * hands the text to onSubmit and then closes, and closing by "Cancel" skips the first of these.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { KivImage } from '@/Components/KivImage';
import { KivInput } from '@/Components/KivInput';
import { KivText } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { DialogButtons } from '@/Components/modalKit/DialogButtons';
import { TEXT_LENGTH } from '@/Config/textLengths';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { PlanLocationRow } from '@/State/CreatePlan';
import { Images, TEXT_TYPE } from '@/Themes';

import { useStyles } from '../CreateAndUpdatePlan.styles';

type Props = {
  isVisible: boolean;
  onCloseModal: () => void;
  /**
   * Called before onCloseModal, and not at all when nothing was typed. The content comes trimmed
   * and may be empty.
   */
  onSubmit: (change: { item: PlanLocationRow; content: string }) => void;
  item: PlanLocationRow;
};
/**
 * The text lives in the parent, because a swipe or a tap beside the sheet must be able to save it
 * too.
 */
type NoteProps = Omit<Props, 'isVisible' | 'onSubmit'> & {
  content: string;
  setContent: (content: string) => void;
  onSave: () => void;
};

/** Milliseconds that the sheet takes to open: before that, a focus would be lost or would shake it. */
const FOCUS_DELAY = 300;

function Note({ item, content, setContent, onCloseModal, onSave }: NoteProps) {
  const { styles } = useStyles();
  const input = useRef<{ focus: () => void }>(null);
  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), FOCUS_DELAY);
    // Without this, the timer would outlive a sheet that is gone within the delay.
    return () => clearTimeout(timer);
  }, []);
  // A blocked place shows neither its picture nor its name. The return key saves instead of
  // starting a new line, although the field is multiline.
  return (
    <View style={styles.sheet}>
      <View style={styles.sheetHead}>
        <KivImage
          source={(!item.blocked && item.picture) || Images.logoTav_01}
          pictureBlur={item.pictureBlur}
          style={styles.sheetPicture}
        />
        <KivText type={TEXT_TYPE.TITLE_1} numberOfLines={2} style={styles.sheetName}>
          {item.blocked ? t('location.not.available') : item.name}
        </KivText>
      </View>
      <KivInput
        multiline
        submitBehavior="submit"
        returnKeyType="done"
        inputRef={(field) => {
          // The braces matter: React would treat a value returned from a ref callback as its
          // cleanup.
          input.current = field;
        }}
        maxLength={TEXT_LENGTH.MAX_NOTE_PLAN_TASK}
        accessibilityLabel={t('common.add.note')}
        placeholder={t('common.add.note')}
        value={content}
        onChangeText={setContent}
        onSubmitEditing={onSave}
        style={styles.noteField}
      />
      <DialogButtons onCancel={onCloseModal} confirmText={t('common.save')} onConfirm={onSave} />
    </View>
  );
}

/** Asks for the note of a place in the plan. Whoever just leaves it has written it: only "Cancel" gives it up. */
export const ModalInputNote = withMemo(({ isVisible, onSubmit, ...props }: Props) => {
  const { item, onCloseModal } = props;
  const { styles } = useStyles();
  /** Nothing while the note is as it was. */
  const [typed, setTyped] = useState<string>();
  const save = () => {
    // An emptied field gives '' and not undefined, so a note can be deleted this way. "  lunch "
    // is saved as "lunch".
    if (typed !== undefined) onSubmit({ item, content: typed.trim() });
    onCloseModal();
  };
  // The typed text is dropped when the sheet has gone, not on saving, so the old note doesn't
  // flash up while it slides out. This also clears what "Cancel" gave up, before the next place is
  // opened.
  return (
    <Modal
      isVisible={isVisible}
      animationIn="slideInUp"
      animationOut="slideOutDown"
      avoidKeyboard
      swipeDirection="down"
      onSwipeComplete={save}
      onBackdropPress={save}
      onModalHide={() => setTyped(undefined)}
      style={styles.sheetPlace}
    >
      <Note {...props} content={typed ?? item.note ?? ''} setContent={setTyped} onSave={save} />
    </Modal>
  );
});
