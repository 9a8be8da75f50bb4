/*
 * Draws a mention as a pressable name and opens its target by the id kept in the markup. The part
 * type adds its text style, adjusted for dark mode, after the owner's style. With `disablePress`
 * the name has neither a press handler nor the role of a link.
 */
import { getReadableStyle } from '@/Components/KivText/readableStyle';
import { getObjectLocation, type Part } from '@/Components/mentionKit';
import { PressText } from '@/Device/pressText';
import { withPreventDoubleClick } from '@/HOOK/wrappers/withPreventDoubleClick';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { toId } from '@/Utils/toId';

import { useStyles } from './styles';
import type { MentionTextProps } from './types';

/** Opens the user or the place behind an id such as "userId:12"; an unreadable one opens nothing. */
const openMentioned = (id: string) => {
  // `foodId:7` gives the kind `foodId` and the digits `7`, and leads to the place. With `foodId:0`
  // the number is falsy, so nothing opens.
  const [kind, digits] = id.split(':');
  const number = toId(digits);
  if (!number) return;
  // Any kind other than `userId` is treated as a place, so a new kind of mention needs a branch of
  // its own here.
  if (kind === 'userId') push(ROUTE_NAME.OTHER_PROFILE, { userId: number, isGoBack: true });
  else push(ROUTE_NAME.LOCATION_DETAIL, { data: getObjectLocation(id) });
};

/**
 * Wrapped once, outside the component: wrapping during a render would give a new component type
 * and mount the text again.
 */
const GuardedText = withPreventDoubleClick(PressText);

type Props = { part: Part } & Pick<
  MentionTextProps,
  'textMentionStyleProps' | 'disablePress' | 'onLongPress'
>;

/** The name of somebody or something mentioned. */
export const MentionPart = ({ part, textMentionStyleProps, disablePress, onLongPress }: Props) => {
  const { styles, isDarkMode } = useStyles();
  const { text, data, partType } = part;
  return (
    <GuardedText
      allowFontScaling={false}
      accessibilityRole={disablePress ? undefined : 'link'}
      suppressHighlighting
      style={[styles.mention, textMentionStyleProps, getReadableStyle(partType?.textStyle, isDarkMode)]}
      onPress={disablePress || !data ? undefined : () => openMentioned(data.id)}
      onLongPress={onLongPress}
    >
      {text}
    </GuardedText>
  );
};
