import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';

import { withMemo } from '@/HOOK/wrappers/withMemo';

import { MessageItem } from '../MessageItem';

type Props = ComponentProps<typeof MessageItem> & { onPressBeside: () => void };

/** A message over the whole width of the list. It is drawn again only when something in it has changed. */
export const MessageRow = withMemo(({ onPressBeside, ...message }: Props) => (
  <Pressable accessible={false} tabIndex={-1} onPress={onPressBeside}>
    <MessageItem {...message} />
  </Pressable>
));
