import { useIsFocused } from '@react-navigation/native';
import { StatusBar, type StatusBarProps } from 'react-native';

/** How the system's bar looks over this screen. While another one covers it, that one's look counts. */
export const ScreenStatusBar = (props: StatusBarProps) => useIsFocused() && <StatusBar {...props} />;
