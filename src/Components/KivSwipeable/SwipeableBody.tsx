import { useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';

import { platform } from '@/Device/platform';
import { stepwise } from '@/Device/stepwise';
import { useMeantPress } from '@/HOOK/useMeantPress';

export type BodyProps = {
  /** Makes the row ready to move. The gesture is not drawn anew for that: it may be under way. */
  prepareRef: Ref<() => void>;
  shift: SharedValue<number>;
  isOpen: boolean;
  /** How far the row opens. */
  actionsWidth: number;
  /** What comes in from the right, as high as the row. Screen readers need it as `accessibilityActions` too. */
  renderRightActions: () => ReactNode;
  onOpen?: () => void;
  onClose: () => void;
  children?: ReactNode;
};

// A browser would scroll what is hidden into view when it gets the focus, and leave it there.
const overflow = platform.os === 'web' ? ('clip' as 'hidden') : 'hidden';

const styles = StyleSheet.create({
  window: { overflow },
  // Otherwise the touch area of a button reaches over the row beside it on phones: a press there would delete.
  actions: { position: 'absolute', top: 0, bottom: 0, right: 0, flexDirection: 'row', overflow },
  cover: { position: 'absolute', top: 0, bottom: 0, left: 0 },
});

/** Lies over an open row: a press there closes it. */
const Cover = ({ right, onPress }: { right: number; onPress: () => void }) => (
  <Pressable
    accessible={false}
    tabIndex={-1}
    style={[styles.cover, { right }]}
    onPress={useMeantPress(onPress)}
  />
);

export const SwipeableBody = (props: BodyProps) => {
  const { prepareRef, shift, isOpen, actionsWidth, renderRightActions, onOpen, onClose, children } = props;
  const [isReady, setIsReady] = useState(false);
  const [moving] = useState(() => ({ transform: [{ translateX: shift }] }));
  useImperativeHandle(prepareRef, () => () => setIsReady(true), []);
  return (
    <View
      collapsable={false}
      style={styles.window}
      // By keys there is no other way to the actions.
      onFocus={() => stepwise.isInUse() && !isOpen && onOpen?.()}
    >
      {/* On Android only what lies within the box of a moving view takes presses. */}
      <Animated.View style={[{ marginRight: -actionsWidth, paddingRight: actionsWidth }, isReady && moving]}>
        {children}
        {isOpen && <Cover right={actionsWidth} onPress={onClose} />}
        {isReady && (
          <View style={[styles.actions, { width: actionsWidth }]} aria-hidden={!isOpen}>
            {renderRightActions()}
          </View>
        )}
      </Animated.View>
    </View>
  );
};
