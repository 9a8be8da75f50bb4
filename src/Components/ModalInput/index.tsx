import { useEffect, useRef, useState } from 'react';
import { View, type TextInput } from 'react-native';

import { KivInput, type KivInputProps } from '@/Components/KivInput';
import { KivText } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { DialogButtons } from '@/Components/modalKit/DialogButtons';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

type ModalInputProps = {
  isVisible: boolean;
  onCloseModal: () => void;
  title: string;
  /** Gets the typed text without blanks around it; empty when nothing was typed. The caller closes the dialog. */
  onSubmit: (text: string) => void;
  submitText?: string;
  textInputProps?: KivInputProps;
};

/** Milliseconds that the dialog takes to open: before that, a focus would be lost or would shake it. */
const FOCUS_DELAY = 300;

/** Asks for one line of text. */
export const ModalInput = withMemo((props: ModalInputProps) => {
  const { isVisible, onCloseModal, title, submitText = 'OK', textInputProps } = props;
  const { styles } = useStyles();
  const input = useRef<TextInput>(null);
  const typedText = useRef('');
  /** A press beside the dialog, or "back", is no wish to lose what was typed. */
  const isLeft = useRef(false);
  const [kept, setKept] = useState('');
  const data = useDataToRef(props);

  useEffect(() => {
    if (!isVisible) return;
    typedText.current = kept;
    isLeft.current = false;
    const timer = setTimeout(() => input.current?.focus(), FOCUS_DELAY);
    return () => clearTimeout(timer);
    // oxlint-disable-next-line react/exhaustive-deps -- what was kept counts when the dialog opens
  }, [isVisible]);

  const submit = () => data.current.onSubmit(typedText.current.trim());
  const leave = () => {
    isLeft.current = true;
    onCloseModal();
  };
  const keep = () => setKept(isLeft.current ? typedText.current : '');

  return (
    <Modal isVisible={isVisible} avoidKeyboard onBackdropPress={leave} onModalHide={keep}>
      <View style={styles.panel}>
        <KivText type={TEXT_TYPE.TITLE_1} style={styles.title}>
          {title}
        </KivText>
        <KivInput
          returnKeyType="send"
          autoComplete="off"
          accessibilityLabel={title}
          inputRef={input}
          onChangeText={(text) => {
            typedText.current = text;
          }}
          onSubmitEditing={submit}
          containerStyle={styles.field}
          containerInputStyle={styles.inputRow}
          style={styles.input}
          {...textInputProps}
          defaultValue={kept || textInputProps?.defaultValue}
        />
        <DialogButtons confirmText={submitText} onCancel={onCloseModal} onConfirm={submit} />
      </View>
    </Modal>
  );
});
