import type { View } from 'react-native';

export type Raised = {
  /** Ref of a view that hangs out of its parent: shows it above what comes after that parent. */
  raise(view: View | null): (() => void) | undefined;
};
