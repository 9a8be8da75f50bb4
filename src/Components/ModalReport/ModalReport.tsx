/*
 * Draws the report dialog: title, reasons as radio rows, a description field and the two buttons,
 * all in a scroll view that leaves room for the keyboard. The logic hook owns the state and the
 * handlers, and this component only connects them. The modal has to report both its showing and
 * its hiding, since the hook gives its waiting thanks and starts the form anew only after the
 * hiding.
 */
import { View } from 'react-native';

import { KivInput } from '@/Components/KivInput';
import { KivText } from '@/Components/KivText';
import { MessageValidate } from '@/Components/MessageValidate';
import { Modal } from '@/Components/Modal';
import { DialogButtons } from '@/Components/modalKit/DialogButtons';
import { KeyboardScrollView } from '@/Device/keyboard';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, TEXT_TYPE } from '@/Themes';

import { useModalReportLogic } from './ModalReport.logic';
import { ReportItem } from './ReportItem';
import { useStyles } from './styles';
import type { ModalReportViewProps } from './types';

export const ModalReport = withMemo((props: ModalReportViewProps) => {
  const { isVisible, onCloseModal } = props;
  // Both are keys for `t`, not finished text.
  const { title = 'modal.report.user.title', description = 'modal.report.user.description' } = props;
  const { styles } = useStyles();
  const { state, text, handlers } = useModalReportLogic(props);
  // The message about a missing description depends on these two being equal as well as on the
  // error mark. Choosing another reason therefore hides it, and going back to the default one
  // shows it again if the mark is still set.
  const { reasonType, defaultType } = state;

  // A press beside the dialog calls `onCloseModal` directly and not ON_CANCEL, which would drop
  // the draft. "handled" lets a button react to the first press while the keyboard is open,
  // instead of spending that press on closing the keyboard.
  return (
    <Modal
      isVisible={isVisible}
      avoidKeyboard
      onBackdropPress={() => onCloseModal()}
      onModalWillShow={handlers.ON_WILL_SHOW}
      onModalHide={handlers.ON_HIDDEN}
    >
      <View style={styles.box}>
        <KeyboardScrollView
          bounces={false}
          keyboardShouldPersistTaps="handled"
          style={styles.scroll}
          contentContainerStyle={styles.content}
        >
          <KivText type={TEXT_TYPE.HEADING_3} accessibilityRole="header" style={styles.title}>
            {t(title)}
          </KivText>
          <KivText type={TEXT_TYPE.TITLE_1} style={styles.description}>
            {t(description)}
          </KivText>
          <View role="radiogroup">
            {state.reportList.map((item) => (
              <ReportItem
                key={item.type}
                item={item}
                selected={item.type === reasonType}
                onPress={handlers.ON_CHANGE_REPORT_TYPE}
              />
            ))}
          </View>
          <KivInput
            label={{ name: t('common.description') }}
            placeholder={t('modal.report.placeholder')}
            multiline
            numberOfLines={6}
            value={text}
            // What is written while it is on its way would be lost.
            editable={!state.loading}
            onChangeText={handlers.ON_CHANGE_CONTENT}
            containerStyle={styles.field}
            style={styles.input}
          />
          <MessageValidate
            message={t('report.require.content')}
            touched={state.error && reasonType === defaultType}
            containerStyle={styles.missing}
          />
          <DialogButtons
            confirmText={t('common.report')}
            color={Colors.sunsetOrange}
            loading={state.loading}
            style={styles.buttons}
            onCancel={handlers.ON_CANCEL}
            onConfirm={handlers.ON_SUBMIT}
          />
        </KeyboardScrollView>
      </View>
    </Modal>
  );
});
