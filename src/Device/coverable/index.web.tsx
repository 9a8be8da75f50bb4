import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

import { stepwise } from '../stepwise';
import type { CoverableView as Type } from './types';

const TEXT_FIELDS = 'input, textarea';

const isWithinReach = (element: Element | null) =>
  !!element && element !== document.body && !element.closest('[inert], [aria-hidden=true]');

/** Back to the control that the user had come to, unless another one has the focus by now. */
const giveBack = (control: HTMLElement | undefined) => {
  if (!control?.isConnected || isWithinReach(document.activeElement)) return;
  // With a finger, a text field would bring up its keyboard or its list.
  if (stepwise.isInUse() || !control.matches(TEXT_FIELDS)) control.focus({ preventScroll: true });
};

export const CoverableView: Type = ({ isCovered, style, children }) => {
  const ref = useRef<View>(null);
  const control = useRef<HTMLElement>(undefined);

  useLayoutEffect(() => {
    const element = ref.current as unknown as HTMLElement | null;
    const note = ({ target }: FocusEvent) => (control.current = target as HTMLElement);
    element?.addEventListener('focusin', note);
    return () => element?.removeEventListener('focusin', note);
  }, []);

  useLayoutEffect(() => {
    const element = ref.current as unknown as HTMLElement | null;
    if (!isCovered || !element) return;
    element.inert = true;
    return () => {
      element.inert = false;
      giveBack(control.current);
      // What lies around it may be shown again a moment later.
      requestAnimationFrame(() => giveBack(control.current));
    };
  }, [isCovered]);

  return (
    <View ref={ref} style={style}>
      {children}
    </View>
  );
};
