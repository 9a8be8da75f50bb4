/*
 * Draws the text field with its sticker, picture and send buttons, and keeps text and focus in its
 * own state. A change goes into that state, which redraws the row, and through onChangeText to the
 * parent, which keeps a copy without redrawing. Focus and suggestions are passed to the mention
 * lists through listsRef. The parent changes the text only by the handle's setText, since
 * initialText counts on mounting alone.
 */
import { useImperativeHandle, useRef, useState, type Ref, type RefObject } from 'react';
import { View } from 'react-native';
import Animated, { cubicBezier, type CSSTransitionProperties } from 'react-native-reanimated';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KeepClear } from '@/Components/KeepClear';
import { KivIcon } from '@/Components/KivIcon';
import { KeepFocus, MentionInput, type FieldRef } from '@/Components/MentionInput';
import { TouchableScale } from '@/Components/TouchableScale';
import { partTypes } from '@/Constants/mentions';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Size } from '@/Themes';

import { useStyles } from '../MessageInput.styles';
import type { MentionListsHandle } from './MentionLists';

export type EntryRowHandle = {
  focus: () => void;
  isFocused: () => boolean;
  setText: (text: string) => void;
};

type Props = {
  ref?: Ref<EntryRowHandle>;
  initialText: string;
  isPanelOpen: boolean;
  /**
   * Filled by a sibling and null until that is mounted, hence the optional calls on it.
   */
  listsRef: RefObject<MentionListsHandle | null>;
  onChangeText: (text: string) => void;
  onFocus: () => void;
  onToggleSticker: () => void;
  onSelectMedia: () => void;
  onSend: () => void;
  onLayout: (height: number) => void;
};

/**
 * Made once, outside the component, so MentionInput gets the same array at each draw. The spread
 * copies each type and leaves the shared partTypes as they are.
 */
const PART_TYPES = partTypes.map((type) => ({ ...type, isInsertSpaceAfterMention: true }));
/**
 * The picture button goes from width 46 and full scale to 0 in 300 ms. Both properties must be
 * named here, or the one left out would jump.
 */
const FOLDING: CSSTransitionProperties = {
  transitionProperty: ['width', 'transform'],
  transitionDuration: 300,
  transitionTimingFunction: cubicBezier(0.38, 0.7, 0.125, 1),
};

/** The text field with its buttons; only this is drawn again while somebody types. */
export const EntryRow = withMemo((props: Props) => {
  const { ref, initialText, isPanelOpen, listsRef } = props;
  const { styles, dynamicColors, isDarkMode } = useStyles();
  const [text, setText] = useState(initialText);
  const [isFocused, setIsFocused] = useState(false);
  const inputRef: FieldRef = useRef(null);
  const data = useDataToRef({ ...props, text, isFocused });

  const handlers = useHandlers({
    ON_CHANGE(changed: string) {
      setText(changed);
      data.current.onChangeText(changed);
    },
    ON_FOCUS() {
      setIsFocused(true);
      listsRef.current?.setFocused(true);
      data.current.onFocus();
    },
    ON_BLUR() {
      setIsFocused(false);
      listsRef.current?.setFocused(false);
    },
  });
  useImperativeHandle(
    ref,
    () => ({
      focus: () => inputRef.current?.focus(),
      // Read through data, so the handle need not be made anew when the focus changes.
      isFocused: () => data.current.isFocused,
      setText(changed) {
        // An empty text also clears the field itself through its ref, besides changing the value
        // it is given.
        if (!changed) inputRef.current?.clear();
        // Takes the same way as typing, so the parent's copy and onTyping follow. Setting only the
        // state here would leave the parent sending the former text.
        handlers.ON_CHANGE(changed);
      },
    }),
    [data, handlers],
  );

  const { azureRadiance, silver, tundora, gray } = dynamicColors;
  const idleColor = isDarkMode ? tundora : silver;
  // Gives a writer more width. 'Hi' in a focused field folds the picture button away; the same
  // text after a blur, or an empty field, shows it. While folded it is disabled as well.
  const isPictureHidden = !!text && isFocused;
  // The send button turns off the guard against double presses, so two short messages can follow
  // each other quickly. Pressing it again on an empty field does no harm, because the parent's
  // handler sends nothing then. The stickers button reports its state through aria-expanded and
  // its colour.
  return (
    <KeepClear style={styles.row} onLayout={({ nativeEvent }) => props.onLayout(nativeEvent.layout.height)}>
      <View style={styles.field}>
        <MentionInput
          inputRef={inputRef}
          value={text}
          partTypes={PART_TYPES}
          onChange={handlers.ON_CHANGE}
          onShowSuggest={(type, typed) => listsRef.current?.show(type, typed, text)}
          onHideSuggest={() => listsRef.current?.hide()}
          onFocus={handlers.ON_FOCUS}
          onBlur={handlers.ON_BLUR}
          colorMentionUser={azureRadiance}
          colorMentionLocation={azureRadiance}
          autoComplete="off"
          autoCorrect={false}
          spellCheck={false}
          submitBehavior="newline"
          placeholder={t('common.enter.content')}
          containerStyle={styles.inputPlace}
          style={styles.input}
        />
        <ButtonPreventDoubleClick
          ignoreHitSlop
          style={styles.fieldButton}
          accessibilityLabel={t('control.stickers')}
          aria-expanded={isPanelOpen}
          onPress={props.onToggleSticker}
        >
          <KivIcon name="smile-outline" size={Size.width22} color={isPanelOpen ? azureRadiance : gray} />
        </ButtonPreventDoubleClick>
        <Animated.View style={[styles.pictureButton, FOLDING, isPictureHidden && styles.folded]}>
          <ButtonPreventDoubleClick
            ignoreHitSlop
            style={styles.fieldButton}
            disabled={isPictureHidden}
            accessibilityLabel={t('common.picture')}
            onPress={props.onSelectMedia}
          >
            <KivIcon name="picture-1-outline" size={Size.width22} color={gray} />
          </ButtonPreventDoubleClick>
        </Animated.View>
      </View>
      <KeepFocus>
        <TouchableScale
          minScale={0.7}
          hitSlop={0}
          isPreventDoubleClick={false}
          style={styles.send}
          accessibilityLabel={t('common.send')}
          onPress={props.onSend}
        >
          <KivIcon name="send" color={text ? azureRadiance : idleColor} />
        </TouchableScale>
      </KeepFocus>
    </KeepClear>
  );
});
