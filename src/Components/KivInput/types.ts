import type { ReactNode, Ref } from 'react';
import type { StyleProp, TextInput, TextInputProps, TextStyle, ViewStyle } from 'react-native';

import type { LabelRecord } from '@/Components/InputLabel';
import type { KivButtonProps } from '@/Components/KivButton';
import type { IconRecord, MessageValidateProps } from '@/Components/MessageValidate';

/** One choice of a field that is picked instead of typed. */
export type Suggestion = {
  /** What `onChangeText` is told. */
  value?: string;
  /** The text shown, or its key. */
  label: string;
};

/** What a field hands to the screen that shows its suggestions. */
export type SuggestionParams = {
  suggestions: Suggestion[];
  suggestionItemProps?: Partial<KivButtonProps>;
  useI18nKey: boolean;
  selectedSuggestion?: Suggestion;
  /** Where the field stands in the window. */
  itemPosition: { x: number; y: number; widthItem: number; heightItem: number };
  onSelectSuggestion: (suggestion: Suggestion) => void;
  /** Called when the list goes away without a choice. */
  onHideSuggestion: () => void;
};

export type KivInputProps = Omit<TextInputProps, 'children' | 'style'> &
  Pick<MessageValidateProps, 'message' | 'touched' | 'messageIconProps'> &
  Partial<Pick<SuggestionParams, 'suggestions' | 'suggestionItemProps' | 'useI18nKey'>> & {
    label?: LabelRecord;
    containerStyle?: StyleProp<ViewStyle>;
    containerInputStyle?: StyleProp<ViewStyle>;
    style?: StyleProp<TextStyle>;
    leftIconProps?: InputIconRecord;
    onPressLeftIcon?: () => void;
    rightIconProps?: InputIconRecord;
    onPressRightIcon?: () => void;
    hintText?: string;
    hintTextColor?: string;
    messageContainerStyle?: StyleProp<ViewStyle>;
    /** The text field itself. */
    inputRef?: Ref<TextInput>;
    /** Content of the field as nested texts, for parts in other colours; `value` must hold the same letters. */
    children?: ReactNode;
  };

export type InputIconRecord = IconRecord & {
  /** Tells screen readers what a press does. */
  accessibilityLabel?: string;
  /** Makes it a switch to screen readers. */
  isOn?: boolean;
};
