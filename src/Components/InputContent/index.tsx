import { useRef } from 'react';
import { Pressable, View, type LayoutChangeEvent, type TextInput } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { KivImage } from '@/Components/KivImage';
import { MentionInput, TextCopy, type MentionInputProps } from '@/Components/MentionInput';
import type { MentionTextProps } from '@/Components/MentionText';
import { MAX_LENGTH_POST, MAX_LINES_TEXT } from '@/Config/postLimits';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { DraftBackground } from '@/State/PostDraft';
import { Size } from '@/Themes';

import { useStyles } from './styles';

type InputContentProps = Pick<
  MentionInputProps,
  'value' | 'partTypes' | 'onShowSuggest' | 'onHideSuggest' | 'onSelectionChange'
> & {
  onChangeText: (value: string) => void;
  /** Plain text on the page; otherwise it is large and lies on the background, like a card. */
  isShowInputLongText: boolean;
  backgroundSelect?: DraftBackground;
  /** Whether the list of people or places stands under the cursor. */
  isListShown: boolean;
  onBoxLayout: (event: LayoutChangeEvent) => void;
  /** Gets the lines of the text as it is shown. */
  onTextLayout: NonNullable<MentionTextProps['onTextLayout']>;
  /** Gets the lines that the text would have as a card, one more than fit at most; not for a post with media. */
  onTextDefaultLayout?: MentionTextProps['onTextLayout'];
};

const FADE = 700;

/** Must not look like a text that is there already. */
const toFaint = (color: string) => (/^#[\da-f]{6}$/i.test(color) ? `${color}A0` : color);

/** The text of a post that is being written. */
export const InputContent = withMemo((props: InputContentProps) => {
  const { value, isShowInputLongText: isLong, backgroundSelect, onTextLayout, onTextDefaultLayout } = props;
  const { styles, dynamicColors } = useStyles();
  const input = useRef<TextInput>(null);
  const { url, color, colorMentionUser, colorMentionLocation } = backgroundSelect ?? {};
  // Without its picture a light text would stand on white.
  const isCard = !isLong && !!url;
  const textStyle = [isLong ? styles.long : styles.short, isCard && !!color && { color }];

  return (
    <View style={[styles.box, !isLong && styles.square]} onLayout={props.onBoxLayout}>
      {isCard && (
        <Animated.View
          entering={FadeIn.duration(FADE)}
          exiting={FadeOut.duration(FADE)}
          style={styles.picture}
        >
          <KivImage source={url} style={styles.picture} />
        </Animated.View>
      )}
      <TextCopy
        content={value}
        style={textStyle}
        inset={isLong ? Size.width12 : Size.width16}
        isListShown={props.isListShown}
        onTextLayout={onTextLayout}
      />
      {onTextDefaultLayout && (
        <TextCopy
          content={value}
          style={styles.short}
          inset={Size.width16}
          measuredLines={MAX_LINES_TEXT + 1}
          isListShown={props.isListShown}
          onTextLayout={onTextDefaultLayout}
        />
      )}
      <Pressable
        accessible={false}
        tabIndex={-1}
        style={[styles.area, isLong ? styles.plain : styles.centred]}
        onPress={() => input.current?.focus()}
      >
        <MentionInput
          inputRef={input}
          value={value}
          onChange={props.onChangeText}
          partTypes={props.partTypes}
          onShowSuggest={props.onShowSuggest}
          onHideSuggest={props.onHideSuggest}
          onSelectionChange={props.onSelectionChange}
          autoCorrect={false}
          scrollEnabled={false}
          maxLength={MAX_LENGTH_POST}
          placeholder={t('common.guide.mention')}
          placeholderTextColor={isCard && color ? toFaint(color) : dynamicColors.gray}
          textStyleProps={textStyle}
          colorMentionUser={(isCard && colorMentionUser) || undefined}
          colorMentionLocation={(isCard && colorMentionLocation) || undefined}
        />
      </Pressable>
    </View>
  );
});
