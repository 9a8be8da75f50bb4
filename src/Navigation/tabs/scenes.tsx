import type { ComponentType } from 'react';

import { FadeInView } from './FadeInView';
import { CommunityStack, ContributeStack, HomeStack, MessengerStack, UserStack } from './stacks';

const fadeIn = (routeIndex: number, Stack: ComponentType) => () => (
  <FadeInView routeIndex={routeIndex}>
    <Stack />
  </FadeInView>
);

export const FadeHomeStack = fadeIn(0, HomeStack);
export const FadeCommunityStack = fadeIn(1, CommunityStack);
export const FadeContributeStack = fadeIn(2, ContributeStack);
export const FadeMessengerStack = fadeIn(3, MessengerStack);
export const FadeProfileStack = fadeIn(4, UserStack);
