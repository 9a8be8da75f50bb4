import { View } from 'react-native';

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
import { OPTIONS_DEFAULT, type ACTION_TYPE, type ActionOption } from './types';

export type ModalActionSheetProps = {
  isVisible: boolean;
  /** The last one stands apart and only closes the sheet: its type is never reported. */
  options?: ActionOption[];
  /** Place of the option in the colour of danger; by itself the one before the last. */
  destructiveButtonIndex?: number;
  /** Called once the sheet has gone. */
  onPress?: (type: ACTION_TYPE) => void;
  onCloseModal: () => void;
};

const choice = createChoiceSlot();

/** A menu that slides up from the bottom of the screen. */
export const ModalActionSheet = withMemo((props: ModalActionSheetProps) => {
  const { isVisible, options = OPTIONS_DEFAULT, onPress, onCloseModal } = props;
  const { destructiveButtonIndex = options.length - 2 } = props;
  const { styles, dynamicColors } = useStyles();
  const group = options.slice(0, -1);

  const close = () => {
    choice.drop();
    onCloseModal();
  };
  const choose = (type: ACTION_TYPE) => {
    choice.put(() => onPress?.(type));
    onCloseModal();
  };

  return (
    <Modal
      isVisible={isVisible}
      animationIn="slideInUp"
      animationOut="slideOutDown"
      style={styles.place}
      onBackdropPress={close}
      onModalWillShow={choice.drop}
      onModalHide={choice.run}
    >
      <KeepClear style={styles.sheet}>
        <View style={styles.group}>
          {group.map(({ type, label }, index) => (
            <ButtonPreventDoubleClick
              key={type}
              ignoreHitSlop
              activeOpacity={0.97}
              style={[styles.option, index < group.length - 1 && styles.line]}
              onPress={() => choose(type)}
            >
              <KivText
                type={TEXT_TYPE.BODY_1}
                color={index === destructiveButtonIndex ? Colors.sunsetOrange : dynamicColors.azureRadiance}
                style={styles.label}
              >
                {t(label)}
              </KivText>
            </ButtonPreventDoubleClick>
          ))}
        </View>
        <TouchableScale style={[styles.option, styles.closing]} onPress={close}>
          <KivText type={TEXT_TYPE.BUTTON_1} color={dynamicColors.azureRadiance} style={styles.label}>
            {t(options.at(-1)?.label)}
          </KivText>
        </TouchableScale>
      </KeepClear>
    </Modal>
  );
});
