import { enableFreeze } from 'react-native-screens';

// Screens that nobody sees are not drawn again.
enableFreeze(true);
