import type { createStackNavigator } from '@react-navigation/stack';
import { Suspense, type ReactElement } from 'react';

export type Navigator = ReturnType<typeof createStackNavigator>;

/** Around each screen, not around the navigator: the others stay in place while one loads. */
export const screenLayout = ({ children }: { children: ReactElement }) => <Suspense>{children}</Suspense>;
