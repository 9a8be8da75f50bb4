import type { createStackNavigator } from '@react-navigation/stack';
import { Suspense, type ReactElement } from 'react';
import { FadeIn } from 'react-native-reanimated';

import { Loading } from '@/Components/Loading';

export type Navigator = ReturnType<typeof createStackNavigator>;

/** Most screens are there before it shows. */
const spinner = <Loading isLoading entering={FadeIn.delay(400)} />;

/** Around each screen, not around the navigator: the others stay in place while one loads. */
export const screenLayout = ({ children }: { children: ReactElement }) => (
  <Suspense fallback={spinner}>{children}</Suspense>
);
