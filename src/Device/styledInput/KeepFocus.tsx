import { View, type ViewProps } from 'react-native';

/** Put a list of suggestions into it, so that the input keeps the focus when one is pressed. */
export const KeepFocus = (props: ViewProps) => <View {...props} />;
