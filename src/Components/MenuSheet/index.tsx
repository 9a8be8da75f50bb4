import { ActivityIndicator, View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KeepClear } from '@/Components/KeepClear';
import { KivText } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { createChoiceSlot } from '@/Components/modalKit/choiceSlot';
import { TouchableScale } from '@/Components/TouchableScale';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

/** A press acts at once and closes the sheet, unless the entry says otherwise. */
export type MenuEntry = {
  text: string;
  isDangerous?: boolean;
  loading?: boolean;
  onPress: () => void;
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
  closing?: Pick<MenuEntry, 'text' | 'isDangerous'>;
};

const choice = createChoiceSlot();

/** What can be done with something, as a sheet from the bottom of the screen. */
export const MenuSheet = withMemo(({ isVisible, onCloseModal, entries, closing }: MenuSheetProps) => {
  const { styles, dynamicColors } = useStyles();
  const shown = entries.filter((entry) => !!entry);
  const getColor = (isDangerous?: boolean) =>
    isDangerous ? Colors.sunsetOrange : dynamicColors.azureRadiance;

  const close = () => {
    choice.drop();
    onCloseModal();
  };
  const choose = ({ onPress, isAfterHiding, isStaying }: MenuEntry) => {
    if (isAfterHiding) choice.put(onPress);
    else onPress();
    if (!isStaying) onCloseModal();
  };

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
      <KeepClear style={styles.sheet}>
        <View style={styles.group}>
          {shown.map((entry, index) => (
            <ButtonPreventDoubleClick
              key={entry.text}
              ignoreHitSlop
              activeOpacity={0.97}
              disabled={entry.loading}
              aria-busy={entry.loading}
              style={[styles.entry, index < shown.length - 1 && styles.line]}
              onPress={() => choose(entry)}
            >
              <KivText type={TEXT_TYPE.BODY_1} color={getColor(entry.isDangerous)} style={styles.text}>
                {entry.text}
              </KivText>
              {entry.loading && <ActivityIndicator color={dynamicColors.azureRadiance} />}
            </ButtonPreventDoubleClick>
          ))}
        </View>
        <TouchableScale style={[styles.entry, styles.closing]} onPress={close}>
          <KivText type={TEXT_TYPE.BUTTON_1} color={getColor(closing?.isDangerous)} style={styles.text}>
            {closing?.text ?? t('common.close')}
          </KivText>
        </TouchableScale>
      </KeepClear>
    </Modal>
  );
});
