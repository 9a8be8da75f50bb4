import type { ViewProps } from 'react-native';

/** What tells a screen reader that a button is pressed in, such as "Like" after a press. */
export type GetPressedState = (isPressed?: boolean) => Pick<ViewProps, 'aria-selected'>;
