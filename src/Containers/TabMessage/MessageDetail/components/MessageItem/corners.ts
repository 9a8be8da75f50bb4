import { Size } from '@/Themes';

import type { MessageFacts } from './facts';

type Run = Pick<MessageFacts, 'isSameOwnerWithNextMessage' | 'isSameOwnerWithPrevMessage'>;

/**
 * The corners that are round; the others keep what the content gives them. The side towards the middle of the
 * screen always is, the side at the edge where a run of one sender's messages begins and ends.
 */
export const getRoundCorners = (
  isOwner: boolean,
  { isSameOwnerWithNextMessage, isSameOwnerWithPrevMessage }: Run,
) => {
  const beginsRun = !isSameOwnerWithNextMessage;
  const endsRun = isSameOwnerWithNextMessage && !isSameOwnerWithPrevMessage;
  const radius = Size.width20;
  return {
    top: {
      ...((isOwner || beginsRun) && { borderTopLeftRadius: radius }),
      ...((!isOwner || beginsRun) && { borderTopRightRadius: radius }),
    },
    bottom: {
      ...((isOwner || endsRun) && { borderBottomLeftRadius: radius }),
      ...((!isOwner || endsRun) && { borderBottomRightRadius: radius }),
    },
  };
};
