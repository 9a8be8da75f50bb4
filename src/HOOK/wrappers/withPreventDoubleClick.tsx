import { memo, useCallback, useRef, type ComponentType, type Ref } from 'react';

import { IS_ANDROID } from '@/Constants/platform';

import { useDataToRef } from '../useDataToRef';
import { isStrayPress } from '../useMeantPress';

/** How long nobody may press before a press counts again. */
const QUIET_SPELL = IS_ANDROID ? 1000 : 500;

type Guarded<Props> = Omit<Props, 'onPress'> & {
  /** Called without the event. */
  onPress?: () => void;
  btnRef?: Ref<unknown>;
};

/** Lets only the first press of a burst through; each press that is dropped starts the wait again. */
export const useSinglePress = (onPress?: () => void) => {
  const latestOnPress = useDataToRef(onPress);
  const lastPress = useRef(-Infinity);

  const press = useCallback(
    (event?: Parameters<typeof isStrayPress>[1]) => {
      if (isStrayPress(lastPress, event)) return;
      const now = performance.now();
      const isFirst = now - lastPress.current >= QUIET_SPELL;
      lastPress.current = now;
      if (isFirst) latestOnPress.current?.();
    },
    [latestOnPress],
  );
  return onPress && press;
};

/** Gives a pressable `useSinglePress`. */
export const withPreventDoubleClick = <Props extends object>(Pressable: ComponentType<Props>) => {
  const GuardedPressable = ({ onPress, btnRef, ...rest }: Guarded<Props>) => {
    const press = useSinglePress(onPress);
    const props = { ...rest, ...(btnRef && { ref: btnRef }), onPress: press };
    return <Pressable {...(props as unknown as Props)} />;
  };
  GuardedPressable.displayName = `withPreventDoubleClick(${Pressable.displayName || Pressable.name})`;
  return memo(GuardedPressable) as unknown as ComponentType<Guarded<Props>>;
};
