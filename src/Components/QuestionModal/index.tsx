import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { KivImage, type PictureInput } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { DialogButtons } from '@/Components/modalKit/DialogButtons';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';
import { isNilOrEmpty } from '@/Utils/isNilOrEmpty';

import { useStyles } from './styles';
import { usePendingApproval, type Answers } from './usePendingApproval';

export type QuestionModalProps = Answers & {
  visible?: boolean;
  questionText?: string;
  description?: string;
  sourceImage?: PictureInput;
  styleImage?: StyleProp<ImageStyle>;
  onSelectThreeOption?: () => void;
  approveBtnText?: string;
  rejectBtnText?: string;
  threeBtnText?: string;
  colorApproveBtn?: string;
  colorThreeBtn?: string;
  /** The confirm button shows a spinner and takes no presses. */
  loading?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  questionTextStyle?: StyleProp<TextStyle>;
  descriptionTextStyle?: StyleProp<TextStyle>;
  buttonGroupContainerStyle?: StyleProp<ViewStyle>;
  btnStyle?: StyleProp<ViewStyle>;
};

/** A question with two or three answers. */
export const QuestionModal = withMemo((props: QuestionModalProps) => {
  const { styles } = useStyles();
  const handlers = usePendingApproval(props);
  const { visible = false, questionText, description, sourceImage, onSelectThreeOption } = props;

  return (
    <Modal
      isVisible={visible}
      onBackdropPress={handlers.ON_BACKDROP}
      backdropDisabled={props.backdropDisabled}
      onModalWillShow={handlers.ON_WILL_SHOW}
      onModalHide={handlers.ON_HIDDEN}
    >
      <View style={[styles.card, props.containerStyle]}>
        <KivText type={TEXT_TYPE.TITLE_1} style={[styles.question, props.questionTextStyle]}>
          {questionText}
        </KivText>
        {!!description && (
          <KivText type={TEXT_TYPE.BODY_2} style={[styles.description, props.descriptionTextStyle]}>
            {description}
          </KivText>
        )}
        {!isNilOrEmpty(sourceImage) && (
          <KivImage source={sourceImage} resizeMode="contain" style={[styles.picture, props.styleImage]} />
        )}
        <DialogButtons
          cancelText={props.rejectBtnText}
          onCancel={handlers.ON_REJECT}
          confirmText={props.approveBtnText ?? t('common.ok')}
          onConfirm={handlers.ON_APPROVE}
          color={props.colorApproveBtn}
          loading={props.loading}
          style={props.buttonGroupContainerStyle}
          buttonStyle={props.btnStyle}
          third={
            onSelectThreeOption && {
              text: props.threeBtnText ?? t('common.ok'),
              color: props.colorThreeBtn,
              onPress: onSelectThreeOption,
            }
          }
        />
      </View>
    </Modal>
  );
});
