/*
 * Parses a stored text into parts and draws mentions as `MentionPart` and the rest as `KivText`
 * with link rules, all within one text element. The number of lines has two possible sources:
 * normally `useFolding` judges the laid out lines and sets the limit, but an owner that passes
 * `onTextLayout` gets the lines and sets the limit through `measuredLines`. A press on the text
 * and the link below it share the same toggle.
 */
import { useMemo } from 'react';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivText } from '@/Components/KivText';
import { parseValue } from '@/Components/mentionKit';
import { MAX_LINES_TEXT } from '@/Config/postLimits';
import { IS_IOS } from '@/Constants/platform';
import { HIT_SLOP } from '@/Constants/press';
import { TextWithLines } from '@/Device/textLines';
import { useMeantPress } from '@/HOOK/useMeantPress';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, TEXT_TYPE } from '@/Themes';

import { colourRules, LINK_RULES, STILL_LINK_RULES } from './linkRules';
import { MentionPart } from './MentionPart';
import { getPartTypes } from './partTypes';
import { useStyles } from './styles';
import { takeLines } from './takeLines';
import type { MentionTextProps } from './types';
import { useFolding } from './useFolding';

export type { MentionTextProps } from './types';

/** A text that a user wrote: mentions, hashtags and links can be pressed, and a long text folds. */
export const MentionText = withMemo((props: MentionTextProps) => {
  // What is not named here ends up in `rest`, which is spread last on the text element and so wins
  // over its props: `TextCopy` switches `selectable` off in this way.
  const {
    content,
    containerStyle,
    textStyleProps,
    textMentionStyleProps,
    colorMentionUser = Colors.azureRadiance,
    colorMentionLocation = Colors.deepSea,
    numberOfLines = MAX_LINES_TEXT,
    hideShowMore = false,
    seeMoreStyle,
    disablePress = false,
    onHideBackground,
    onTextLayout,
    measuredLines,
    onLongPress,
    ...rest
  } = props;
  const { styles } = useStyles();
  // Called even when the owner measures, because hooks may not be conditional; its result for the
  // lines is then left unused.
  const folding = useFolding({ content, limit: numberOfLines, onTooLong: onHideBackground });
  // An owner that measures must see the full text at first, so without `measuredLines` there is no
  // limit. Folding here as well would cut the lines it wants to count.
  const shownLines = onTextLayout ? measuredLines : folding.numberOfLines;
  // Depends on whether folding is needed, not on whether the text is folded now, so that a press
  // can also fold an open text again. A short text gets no toggle.
  const pressText = useMeantPress(disablePress || !folding.isFoldNeeded ? undefined : folding.toggle);
  // Both colours are among the dependencies because the part types are built from them; content
  // alone would leave old colours in the parts.
  const text = useMemo(
    () => parseValue(content, getPartTypes(colorMentionUser, colorMentionLocation)),
    [content, colorMentionUser, colorMentionLocation],
  );
  // Hashtags and links take the colour of user mentions, which keeps them readable when an owner
  // sets that colour for a special background. With `disablePress` another set of rules is used.
  const linkRules = useMemo(
    () => colourRules(disablePress ? STILL_LINK_RULES : LINK_RULES, colorMentionUser),
    [disablePress, colorMentionUser],
  );
  // Beyond the last line that is shown there must be something, or no dots end it.
  const parts = shownLines ? takeLines(text.parts, text.plainText, shownLines + 1) : text.parts;

  // `onLines` and `onLineCount` exclude each other: either the owner gets the lines or folding
  // judges them. With a limit of 6 the parts reach into a seventh line, and `numberOfLines` cuts
  // them there. The link stands outside the text element and is shown while the text is folded,
  // unless `hideShowMore` is set; `disablePress` leaves it visible but disabled.
  return (
    <>
      <TextWithLines
        allowFontScaling={false}
        selectable={IS_IOS}
        suppressHighlighting
        style={[styles.text, containerStyle, textStyleProps]}
        numberOfLines={shownLines}
        onLines={onTextLayout && ((lines) => onTextLayout({ nativeEvent: { lines } }))}
        onLineCount={onTextLayout ? undefined : folding.judgeLines}
        onPress={pressText}
        onLongPress={onLongPress}
        {...rest}
      >
        {parts.map((part, index) =>
          part.data ? (
            <MentionPart
              // oxlint-disable-next-line react/no-array-index-key -- a piece is known by its place alone
              key={index}
              part={part}
              textMentionStyleProps={textMentionStyleProps}
              disablePress={disablePress}
              onLongPress={onLongPress}
            />
          ) : (
            <KivText
              // oxlint-disable-next-line react/no-array-index-key -- as above
              key={index}
              type={TEXT_TYPE.BODY_1}
              parse={linkRules}
              style={textStyleProps}
            >
              {part.text}
            </KivText>
          ),
        )}
      </TextWithLines>
      {folding.isFolded && !hideShowMore && (
        <ButtonPreventDoubleClick
          disabled={disablePress}
          hitSlop={HIT_SLOP}
          style={styles.seeMoreButton}
          onPress={folding.toggle}
          onLongPress={onLongPress}
        >
          <KivText type={TEXT_TYPE.TITLE_1} style={[styles.seeMore, seeMoreStyle]}>
            {t('common.see.more')}
          </KivText>
        </ButtonPreventDoubleClick>
      )}
    </>
  );
});
