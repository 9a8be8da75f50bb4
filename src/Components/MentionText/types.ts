import type { StyleProp, TextProps, TextStyle } from 'react-native';

import type { TextLine } from '@/Device/textLines/types';

export type MentionLook = {
  textStyleProps?: StyleProp<TextStyle>;
  textMentionStyleProps?: StyleProp<TextStyle>;
  colorMentionUser?: string;
  colorMentionLocation?: string;
};

export type MentionTextProps = MentionLook &
  Omit<TextProps, 'children' | 'style' | 'onPress' | 'onLongPress' | 'onTextLayout'> & {
    /** A stored text, with its mentions in markup. */
    content?: string | null;
    containerStyle?: StyleProp<TextStyle>;
    /** Lines shown while the text is folded. */
    numberOfLines?: number;
    hideShowMore?: boolean;
    seeMoreStyle?: StyleProp<TextStyle>;
    /** Neither the text nor anything in it can be pressed. */
    disablePress?: boolean;
    /** The text is longer than the limit. */
    onHideBackground?: () => void;
    /** The text then never folds. */
    onTextLayout?: (event: { nativeEvent: { lines: TextLine[] } }) => void;
    /** With `onTextLayout`: how many lines it asks for at most. */
    measuredLines?: number;
    onLongPress?: () => void;
  };
