import type { ComponentType, Ref, RefObject } from 'react';
import type { StyleProp, TextInput, TextInputProps, ViewStyle } from 'react-native';

import type { PartType, Suggestion } from '@/Components/mentionKit';
import type { MentionLook } from '@/Components/MentionText/types';
import type { MENTION_TYPE } from '@/Config/posts';
import type { StyledInputProps } from '@/Device/styledInput/types';

type OwnInputProps = Omit<TextInputProps, 'value' | 'onChange' | 'onChangeText' | 'children' | 'selection'>;

/** The handle of the text field. */
export type FieldRef = RefObject<TextInput | null>;

/** What stands between a trigger and the cursor. */
export type TypedMention = {
  keyword: string;
  /** Where the cursor stands in the shown text. */
  cursor: number;
  /** Puts a mention in its place. `kind` is `USER` for a user and the location key for a place. */
  choose: (suggestion: Suggestion, kind: string) => void;
};

export type MentionInputProps = OwnInputProps &
  MentionLook & {
    /** The stored text, with its mentions in markup. */
    value: string;
    onChange: (value: string) => void;
    partTypes?: readonly PartType[];
    inputRef?: Ref<TextInput>;
    containerStyle?: StyleProp<ViewStyle>;
    onShowSuggest?: (type: MENTION_TYPE, typed: TypedMention) => void;
    onHideSuggest?: () => void;
    /** Takes the place of the text field. */
    customTextInput?: ComponentType<StyledInputProps & { originValue: string }>;
    customTextInputProps?: Partial<StyledInputProps>;
  };
