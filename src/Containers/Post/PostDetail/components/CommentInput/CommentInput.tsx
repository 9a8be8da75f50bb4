/*
 * Draws the writing bar under a post; its state and decisions live in useCommentInputLogic. From
 * top to bottom come the button that ends a change, the chosen picture or sticker, the row naming
 * who is answered, the mention suggestions, and the line with avatar, field and send button. Each
 * upper part appears only while the state calls for it. The sticker panel follows outside
 * KeepClear, and the field and the panel share one animation object.
 */
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { Avatar } from '@/Components/Avatar';
import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KeepClear } from '@/Components/KeepClear';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { Loading } from '@/Components/Loading';
import { MentionInput } from '@/Components/MentionInput';
import { Suggestion } from '@/Components/Suggestion';
import { TouchableScale } from '@/Components/TouchableScale';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size, TEXT_TYPE } from '@/Themes';

import { useCommentInputLogic } from './CommentInput.logic';
import { useStyles } from './CommentInput.styles';
import { Attachment } from './components/Attachment';
import { ReplyRow } from './components/ReplyRow';
import { StickerPanel } from './components/StickerPanel';
import type { CommentInputViewProps } from './types';

export const CommentInputView = withMemo((props: CommentInputViewProps) => {
  // A missing currentUser is checked before the ids are compared for ReplyRow: otherwise two
  // undefined ids would match and an answer would pass for one to oneself.
  const { inputRef, avatar, currentUser, createCommentLoading } = props;
  const { styles, dynamicColors, isDarkMode } = useStyles();
  // The text goes round through the state: the field shows `content` and reports changes to
  // ON_CHANGE_TEXT, so a reply or a change started from the list appears in it without further
  // steps.
  const { state, handlers, animation, disabledButtonSend, isFocusedFirst, inputProps, suggestion } =
    useCommentInputLogic(props);
  // While a suggestion is open the attachment is hidden but stays in the state, so it is back once
  // the suggestion closes.
  const { content, image, sticker, replyInformation, updateInformation } = state;

  // Colours the send icon while there is nothing to send; during sending the spinner stands in its
  // place.
  const disabledColor = isDarkMode ? Colors.tundora : Colors.silver;

  // The two cancel buttons differ: the upper one ends a change and replaces the whole entry, the
  // one in ReplyRow gives up the answer and keeps the text. The send button is disabled under the
  // same two conditions that SEND checks again.
  return (
    <>
      <KeepClear style={styles.bar}>
        {updateInformation && (
          <ButtonPreventDoubleClick style={styles.cancelEditing} onPress={handlers.ON_CANCEL_EDITING}>
            <KivText type={TEXT_TYPE.TITLE_1} color={dynamicColors.azureRadiance}>
              {t('common.cancel')}
            </KivText>
          </ButtonPreventDoubleClick>
        )}
        {(image || sticker) && !suggestion && (
          <Attachment image={image} sticker={sticker} onRemove={handlers.ON_REMOVE_MEDIA} />
        )}
        {replyInformation && (
          <ReplyRow
            name={replyInformation.userName}
            isOwn={!!currentUser && replyInformation.userId === currentUser.id}
            onCancel={handlers.ON_CANCEL_REPLY}
          />
        )}
        {suggestion && (
          <Suggestion {...suggestion} originalValue={content} containerStyle={styles.suggestions} />
        )}
        <View style={styles.row}>
          <Avatar avatar={avatar} size={40} disabled={!!currentUser} containerStyle={styles.avatar} />
          <View style={styles.field}>
            <ButtonPreventDoubleClick
              ignoreHitSlop
              style={styles.fieldButton}
              accessibilityLabel={t('control.stickers')}
              onPress={handlers.ON_OPEN_STICKER}
            >
              <KivIcon name="smile-outline" size={Size.width20} />
            </ButtonPreventDoubleClick>
            <MentionInput
              {...inputProps}
              inputRef={inputRef}
              value={content}
              onChange={handlers.ON_CHANGE_TEXT}
              onFocus={animation.onFocusInput}
              autoFocus={isFocusedFirst}
              autoComplete="off"
              returnKeyType="send"
              placeholder={t('common.enter.content')}
              containerStyle={styles.inputPlace}
              style={styles.input}
            />
            <ButtonPreventDoubleClick
              ignoreHitSlop
              style={styles.fieldButton}
              accessibilityLabel={t('common.picture')}
              onPress={handlers.ON_SELECT_MEDIA}
            >
              <KivIcon name="picture-1-outline" size={Size.width20} />
            </ButtonPreventDoubleClick>
          </View>
          <TouchableScale
            minScale={0.7}
            hitSlop={0}
            style={styles.send}
            disabled={disabledButtonSend || createCommentLoading}
            accessibilityLabel={t('common.send')}
            aria-busy={createCommentLoading}
            onPress={handlers.ON_SUBMIT}
          >
            {createCommentLoading ? (
              <Loading isLoading style={styles.sending} />
            ) : (
              <KivIcon name="send" color={disabledButtonSend ? disabledColor : dynamicColors.azureRadiance} />
            )}
          </TouchableScale>
        </View>
        <Animated.View style={animation.animatedStyleKeyboard} />
      </KeepClear>
      {state.isStickerNeeded && <StickerPanel animation={animation} />}
    </>
  );
});
