import { screen } from '@/Device/screen';

/** The strips at the top and the bottom of the screen that belong to the system, as they are at the moment. */
export const insets = {
  get top() {
    return screen.measures()?.top ?? 0;
  },
  get bottom() {
    return screen.measures()?.bottom ?? 0;
  },
};
