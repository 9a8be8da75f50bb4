import { ScrollView, View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivButton } from '@/Components/KivButton';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { MentionInput, TextCopy } from '@/Components/MentionInput';
import { Suggestion } from '@/Components/Suggestion';
import { MAX_LENGTH_POST } from '@/Config/postLimits';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size, TEXT_TYPE } from '@/Themes';

import { useModalShareLogic } from './ModalShare.logic';
import { Sharer } from './Sharer';
import { useStyles } from './styles';
import type { ModalShareViewProps } from './types';

/** Lives as long as the sheet is there. */
export const ShareForm = withMemo((props: ModalShareViewProps) => {
  const { currentUser, avatar } = props;
  const { styles } = useStyles();
  const { draft, handlers, inputProps, suggestion, onTextLayout } = useModalShareLogic(props);

  const drawRow = (icon: string, label: string, onPress: () => void) => (
    <ButtonPreventDoubleClick ignoreHitSlop style={styles.row} accessibilityLabel={label} onPress={onPress}>
      <KivIcon name={icon} size={Size.width20} />
      <KivText type={TEXT_TYPE.TITLE_1}>{label}</KivText>
    </ButtonPreventDoubleClick>
  );

  return (
    <View style={styles.sheet}>
      <ScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="none"
        showsVerticalScrollIndicator={false}
        style={styles.scroll}
        contentContainerStyle={styles.content}
      >
        <Sharer
          user={currentUser}
          avatar={avatar}
          accessType={draft.accessType}
          onSubmit={handlers.ON_SUBMIT_ACCESS_TYPE}
          containerStyle={styles.header}
        />
        <View style={styles.box} onLayout={handlers.ON_BOX_LAYOUT}>
          <TextCopy
            content={draft.content}
            style={styles.text}
            inset={Size.width16}
            isListShown={!!suggestion}
            onTextLayout={onTextLayout}
          />
          <MentionInput
            {...inputProps}
            value={draft.content}
            onChange={handlers.ON_CHANGE_TEXT}
            onScroll={handlers.ON_SCROLL}
            autoCorrect={false}
            maxLength={MAX_LENGTH_POST}
            placeholder={t('common.guide.mention')}
            textStyleProps={styles.text}
            style={styles.input}
          />
          <KivButton
            type={BUTTON_TYPE.SOLID_SMALL}
            color={Colors.azureRadiance}
            textColor={Colors.white}
            style={styles.share}
            onPress={handlers.ON_SHARE_POST}
          >
            {t('common.share')}
          </KivButton>
        </View>
        {drawRow('message-outline', t('common.share.to.message'), handlers.ON_SHARE_TO_MESSAGE)}
        {drawRow('turn-right-outline', t('common.share.to.other.app'), handlers.ON_SHARE_OTHER_APP)}
      </ScrollView>
      {suggestion && (
        <Suggestion
          {...suggestion}
          originalValue={draft.content}
          containerStyle={[suggestion.containerStyle, styles.suggestions]}
        />
      )}
    </View>
  );
});
