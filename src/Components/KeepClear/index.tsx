import { useRef } from 'react';
import { View, type ViewProps } from 'react-native';

import { useKeepClear } from '@/HOOK/useKeepClear';

/** Around a control that the user needs next: passing messages are shown above it, never over it. */
export function KeepClear(props: Omit<ViewProps, 'ref'>) {
  const view = useRef<View>(null);
  useKeepClear(view);
  return <View {...props} ref={view} />;
}
