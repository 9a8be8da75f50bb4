import { initialWindowMetrics } from 'react-native-safe-area-context';

import { platform } from '@/Device/platform';

/** The strips at the top and the bottom of the screen that belong to the system, as they are at start. */
export const insets = initialWindowMetrics?.insets ?? { top: platform.statusBarHeight(), bottom: 0 };
