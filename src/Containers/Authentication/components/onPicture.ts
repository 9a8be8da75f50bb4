import type { ViewStyle } from 'react-native';

import { Colors } from '@/Themes';

/** Makes white texts stand out where the landscape is bright. */
export const textShade = {
  textShadowColor: 'rgba(0, 0, 0, 0.9)',
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 4,
};

/** Coloured texts need a ground of their own there. */
const textGround: ViewStyle = {
  alignSelf: 'flex-start',
  paddingHorizontal: 8,
  borderRadius: 8,
  backgroundColor: Colors.black06,
};

/** For fields on the landscape: the red of other forms is too dark there. */
export const onPicture = {
  messageIconProps: { color: Colors.carnation },
  messageContainerStyle: textGround,
};

/** The label of such a field. */
export const labelOnPicture = (name: string) => ({
  name,
  color: Colors.white,
  markColor: Colors.carnation,
  style: textShade,
});
