import { enableFreeze } from 'react-native-screens';

/** Screens that nobody sees are not drawn again. */
export const prepareCoveredScreens = () => enableFreeze(true);
