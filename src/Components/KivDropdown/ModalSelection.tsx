/*
 * Shows the options in a dialog and keeps a draft of the selection while it is open. The draft
 * starts from `values`, changes with each press and reaches the parent only through `onSubmit`.
 * Closing by the backdrop submits nothing. The parent decides on visibility, so it has to hide the
 * dialog after a submission.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';

import { OptionRow } from './OptionRow';
import { useStyles } from './styles';
import type { Option, OptionId } from './types';

type Props<Id extends OptionId> = {
  visible: boolean;
  onCloseModal: () => void;
  onSubmit: (ids: Id[]) => void;
  data: readonly Option<Id>[];
  values: readonly Id[];
  multiple: boolean;
  title?: string;
};

/** The options as a dialog. A single choice is handed over at once, several ones by the button. */
export function ModalSelection<Id extends OptionId>(props: Props<Id>) {
  const { visible, onCloseModal, onSubmit, data, values, multiple, title } = props;
  const { styles, dynamicColors } = useStyles();
  // `useState` reads `values` only on the first render, so the draft is set again whenever the
  // dialog is about to show. Without that, ticks from an abandoned opening would come back.
  const [selectedIdListInner, setSelected] = useState(values);
  // A single choice ticks at most one row: of `['a', 'b']` only a.
  const selected = multiple ? selectedIdListInner : selectedIdListInner.slice(0, 1);

  // With several choices a new id goes to the end and a chosen one is removed, so the order is
  // that of the presses: `['b']` becomes `['b', 'a']` after a press on a.
  const press = (id: Id) => {
    if (multiple)
      setSelected(selected.includes(id) ? selected.filter((one) => one !== id) : [...selected, id]);
    else {
      setSelected([id]);
      // Passes the id itself, as `selected` still has the former choice until the next render.
      onSubmit([id]);
    }
  };

  return (
    <Modal
      isVisible={visible}
      onBackdropPress={() => onCloseModal()}
      onModalWillShow={() => setSelected(values)}
    >
      <View style={styles.panel}>
        {!!title && (
          <KivText type={TEXT_TYPE.HEADING_4} style={styles.title} accessibilityRole="header">
            {title}
          </KivText>
        )}
        <ScrollView showsVerticalScrollIndicator={false} style={styles.list}>
          {data.map(({ id, name }, index) => (
            <OptionRow
              key={id}
              name={name}
              isFirst={index === 0}
              isSelected={selected.includes(id)}
              multiple={multiple}
              onPress={() => press(id)}
            />
          ))}
        </ScrollView>
        {multiple && (
          <KivButton
            type={BUTTON_TYPE.SOLID}
            color={dynamicColors.azureRadiance}
            textColor={dynamicColors.white}
            style={styles.done}
            onPress={() => onSubmit([...selected])}
          >
            {t('common.done')}
          </KivButton>
        )}
      </View>
    </Modal>
  );
}
