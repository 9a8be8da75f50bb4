import type { ComponentType, Ref } from 'react';
import type { StyleProp, TextInput, TextInputProps, ViewStyle } from 'react-native';

import type { PartType } from '@/Components/mentionKit';
import type { MentionLook } from '@/Components/MentionText/types';
import type { MENTION_TYPE } from '@/Config/posts';
import type { StyledInputProps } from '@/Device/styledInput/types';

type OwnInputProps = Omit<TextInputProps, 'value' | 'onChange' | 'onChangeText' | 'children' | 'selection'>;

export type MentionInputProps = OwnInputProps &
  MentionLook & {
    /** The stored text, with its mentions in markup. */
    value: string;
    onChange: (value: string) => void;
    partTypes?: readonly PartType[];
    inputRef?: Ref<TextInput>;
    containerStyle?: StyleProp<ViewStyle>;
    /** Whether the caller's list of suggestions is showing. */
    showSuggestion?: boolean;
    onShowSuggest?: (type: MENTION_TYPE) => void;
    onHideSuggest?: () => void;
    /** Takes the place of the text field. */
    customTextInput?: ComponentType<StyledInputProps & { originValue: string }>;
    customTextInputProps?: Partial<StyledInputProps>;
  };
