import { useState } from 'react';
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivText } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { DatePicker } from '@/Device/datePicker';
import type { DatePickerProps } from '@/Device/datePicker/types';
import { t } from '@/Locales';
import { Colors, TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';
import type { KivDateTimePickerModalProps } from './types';

type Props = Pick<KivDateTimePickerModalProps, 'isVisible' | 'onConfirm' | 'onCancel'> & {
  picker: Omit<DatePickerProps, 'onChange' | 'onCancel'>;
};

/** Given as a style, a colour is the same in both schemes. */
const LIGHT = { color: Colors.azureRadiance };

/** For systems whose picker has no dialog of its own. It is light in both schemes, as the picker in it is. */
export function PickerSheet({ isVisible, picker, onConfirm, onCancel }: Props) {
  const { styles } = useStyles();
  return (
    <Modal
      isVisible={isVisible}
      animationIn="slideInUp"
      animationOut="slideOutDown"
      onBackdropPress={() => onCancel()}
      style={styles.modal}
    >
      <Choice picker={picker} onConfirm={onConfirm} />
      <ButtonPreventDoubleClick style={styles.cancelButton} onPress={onCancel}>
        <KivText type={TEXT_TYPE.BUTTON_1} style={LIGHT}>
          {t('common.cancel')}
        </KivText>
      </ButtonPreventDoubleClick>
    </Modal>
  );
}

/** Lives while the sheet is open, so each opening starts from the given date. */
function Choice({ picker, onConfirm }: Pick<Props, 'picker' | 'onConfirm'>) {
  const { styles } = useStyles();
  const [date, setDate] = useState(picker.value);
  return (
    <View style={styles.container}>
      <View style={styles.picker}>
        <DatePicker {...picker} label={t('common.time')} value={date} onChange={setDate} />
      </View>
      <ButtonPreventDoubleClick style={styles.confirmButton} onPress={() => onConfirm(date)}>
        <KivText type={TEXT_TYPE.TITLE_1} style={LIGHT}>
          {t('common.confirm')}
        </KivText>
      </ButtonPreventDoubleClick>
    </View>
  );
}
