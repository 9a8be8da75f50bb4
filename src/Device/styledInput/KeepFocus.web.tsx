import { View, type ViewProps } from 'react-native';

// The browser moves the focus when the mouse goes down, before the press has reached anybody.
const staying = { onMouseDown: (event: Event) => event.preventDefault() };

export const KeepFocus = (props: ViewProps) => <View {...props} {...staying} />;
