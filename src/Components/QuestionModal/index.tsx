import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { KeepClear } from '@/Components/KeepClear';
import { KivButton } from '@/Components/KivButton';
import { KivImage, type PictureInput } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { Row } from '@/Components/Row';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, TEXT_TYPE } from '@/Themes';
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
  const { styles, dynamicColors } = useStyles();
  const { azureRadiance, white } = dynamicColors;
  const handlers = usePendingApproval(props);
  const { visible = false, questionText, description, sourceImage, onSelectThreeOption } = props;
  const { approveBtnText = t('common.ok'), rejectBtnText = t('common.cancel') } = props;
  const { threeBtnText = t('common.ok') } = props;
  const solid = (color?: string) => ({
    type: BUTTON_TYPE.SOLID_SMALL,
    color: color ?? azureRadiance,
    // The usual colour is white in the dark scheme; one of the caller's own stays as it is.
    textColor: color ? Colors.white : white,
    style: [styles.button, props.btnStyle],
  });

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
        <KeepClear>
          <Row justifyContent="center" style={props.buttonGroupContainerStyle}>
            <KivButton
              type={BUTTON_TYPE.OUTLINE_SMALL}
              color={azureRadiance}
              textColor={azureRadiance}
              style={[styles.button, props.btnStyle]}
              onPress={handlers.ON_REJECT}
            >
              {rejectBtnText}
            </KivButton>
            <KivButton
              {...solid(props.colorApproveBtn)}
              loading={props.loading}
              onPress={handlers.ON_APPROVE}
            >
              {approveBtnText}
            </KivButton>
            {onSelectThreeOption && (
              <KivButton {...solid(props.colorThreeBtn)} onPress={onSelectThreeOption}>
                {threeBtnText}
              </KivButton>
            )}
          </Row>
        </KeepClear>
      </View>
    </Modal>
  );
});
