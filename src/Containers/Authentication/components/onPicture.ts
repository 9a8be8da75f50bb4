import { Colors } from '@/Themes';

/** For fields on the landscape: the red of other forms is too dark there. */
export const onPicture = { messageIconProps: { color: Colors.carnation } };
