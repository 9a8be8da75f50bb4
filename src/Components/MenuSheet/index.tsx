import { KeepClear } from '@/Components/KeepClear';
import { Modal } from '@/Components/Modal';
import { createChoiceSlot } from '@/Components/modalKit/choiceSlot';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import { MenuGroup, type MenuButton } from './MenuGroup';
import { useStyles } from './styles';

/** A press acts at once and closes the sheet, unless the entry says otherwise. */
export type MenuEntry = MenuButton & {
  /** For what opens a dialog, a screen or the keyboard: it acts when the sheet has gone. */
  isAfterHiding?: boolean;
  /** For what shows its result in the sheet itself, or asks above it. */
  isStaying?: boolean;
};

type MenuSheetProps = {
  isVisible: boolean;
  onCloseModal: () => void;
  /** Those that are false are left out. */
  entries: (MenuEntry | false)[];
  /** The button that only closes the sheet; by itself it says "Close". */
  closing?: Pick<MenuButton, 'text' | 'isDangerous'>;
};

const choice = createChoiceSlot();

/** What can be done with something, as a sheet from the bottom of the screen. */
export const MenuSheet = withMemo(({ isVisible, onCloseModal, entries, closing }: MenuSheetProps) => {
  const { styles } = useStyles();
  const close = () => onCloseModal();

  const choose =
    ({ onPress, isAfterHiding, isStaying }: MenuEntry) =>
    () => {
      if (isAfterHiding) choice.put(onPress);
      else onPress();
      if (!isStaying) close();
    };
  const buttons = entries.filter((entry) => !!entry);

  return (
    <Modal
      isVisible={isVisible}
      animationIn="slideInUp"
      animationOut="slideOutDown"
      avoidKeyboard
      style={styles.place}
      onBackdropPress={close}
      onModalWillShow={choice.drop}
      onModalHide={choice.run}
    >
      <KeepClear style={styles.panel}>
        <MenuGroup buttons={buttons.map((entry) => ({ ...entry, onPress: choose(entry) }))} />
        <MenuGroup buttons={[{ text: t('common.close'), ...closing, onPress: close }]} />
      </KeepClear>
    </Modal>
  );
});
