/*
 * Lays out the message bar: the scroll button and mention lists above, then the question being
 * answered, the entry row and the sticker panel. State and handlers come from
 * useMessageInputLogic, and this view only passes them on. Typing stays within EntryRow, which
 * reports it by callback, so the rest is not drawn for each letter.
 */
import { useRef } from 'react';
import { View } from 'react-native';

import { AnimatedBlurView } from '@/Components/AnimatedBlurView';
import { Sticker } from '@/Components/lazyOnes';
import { CoverableView } from '@/Device/coverable';
import { withMemo } from '@/HOOK/wrappers/withMemo';

import type { MessageInputViewProps } from '.';
import { EntryRow } from './components/EntryRow';
import { MentionLists, type MentionListsHandle } from './components/MentionLists';
import { ReplyInfo } from './components/ReplyInfo';
import { ScrollFloatingButton } from './components/ScrollFloatingButton';
import { useMessageInputLogic } from './MessageInput.logic';
import { useStyles } from './MessageInput.styles';

export const MessageInputView = withMemo((props: MessageInputViewProps) => {
  const { styles, isDarkMode } = useStyles();
  const { state, handlers, entryRef, panel, isReplying } = useMessageInputLogic(props);
  // Joins two siblings: MentionLists fills the ref and EntryRow calls show, hide and setFocused on
  // it. Kept as state here, the suggestions would redraw the whole bar during typing.
  const listsRef = useRef<MentionListsHandle>(null);

  // With box-none the wrappers take no touches themselves, so a press beside the scroll button or
  // the lists reaches what lies behind. EntryRow uses initialText only when it mounts; later
  // changes from outside go through entryRef.
  return (
    <View pointerEvents="box-none" style={styles.container}>
      <View pointerEvents="box-none" style={styles.above}>
        <ScrollFloatingButton ref={props.scrollFloatingButtonRef} onPress={handlers.SCROLL_TO_TOP} />
        <MentionLists ref={listsRef} conversationCode={props.conversationCode} />
      </View>
      <AnimatedBlurView intensity={isDarkMode ? 0 : 100} style={styles.bar}>
        <View style={styles.veil} />
        {isReplying && state.replyMessage && (
          <ReplyInfo
            message={state.replyMessage}
            onCancelReply={handlers.ON_CANCEL_REPLY_MESSAGE}
            scrollToMessage={props.scrollToMessage}
          />
        )}
        <EntryRow
          ref={entryRef}
          initialText={props.backupMessageInput.text ?? ''}
          isPanelOpen={panel.isOpen}
          listsRef={listsRef}
          onChangeText={handlers.ON_CHANGE_TEXT}
          onFocus={panel.giveWay}
          onToggleSticker={handlers.ON_TOGGLE_STICKER}
          onSelectMedia={handlers.ON_SELECT_MEDIA}
          onSend={handlers.ON_SEND_TEXT_MESSAGE}
          onLayout={props.onContainerInputLayout}
        />
        <CoverableView isCovered={!panel.isOpen} style={styles.panel}>
          {state.isStickerNeeded && (
            <Sticker
              onChooseSticker={handlers.ON_CHOOSE_STICKER}
              onChooseEmoji={handlers.ON_CHOOSE_EMOJI}
              defaultTabKey={props.lastStickerKey}
              onChangeTabKey={handlers.ON_SAVE_LAST_STICKER_KEY}
              tabStyle={styles.stickerTab}
              tabBarContainerStyle={styles.stickerTabBar}
            />
          )}
        </CoverableView>
      </AnimatedBlurView>
    </View>
  );
});
