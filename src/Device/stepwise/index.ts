import { AccessibilityInfo } from 'react-native';

import type { Stepwise } from './types';

let hasReader = false;
const note = (isOn: boolean) => (hasReader = isOn);
AccessibilityInfo.addEventListener('screenReaderChanged', note);
void AccessibilityInfo.isScreenReaderEnabled().then(note);

export const stepwise: Stepwise = { isInUse: () => hasReader };
