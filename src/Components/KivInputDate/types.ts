import type { Ref } from 'react';
import type { StyleProp, TextInput, TextInputProps, TextStyle, ViewStyle } from 'react-native';

import type { LabelRecord } from '@/Components/InputLabel';
import type { MessageValidateProps } from '@/Components/MessageValidate';

export type KivInputDateProps = Omit<TextInputProps, 'style' | 'children'> &
  Pick<MessageValidateProps, 'message' | 'touched'> & {
    /** How the date is written. */
    format?: string;
    label?: Omit<LabelRecord, 'icon'>;
    messageContainerStyle?: StyleProp<ViewStyle>;
    containerStyle?: StyleProp<ViewStyle>;
    containerInputStyle?: StyleProp<ViewStyle>;
    style?: StyleProp<TextStyle>;
    inputRef?: Ref<TextInput>;
    showIconRight?: boolean;
    /** These two bound the picker only; a typed date is the form's to judge. */
    minimumDate?: Date;
    maximumDate?: Date;
  };
