import { View } from 'react-native';

import type { CoverableView as Type } from './types';

export const CoverableView: Type = ({ isCovered, isModal, style, children }) => (
  <View
    style={style}
    importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
    accessibilityElementsHidden={isCovered}
    accessibilityViewIsModal={isModal}
  >
    {children}
  </View>
);
