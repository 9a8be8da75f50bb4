import { useState } from 'react';

import type { ScrollToMessage } from './types';

/** A press on a quote leads to its message. The quote shows as long as that is under way. */
export const useQuotePress = (messageId: string, scrollToMessage?: ScrollToMessage) => {
  const [isJumping, setJumping] = useState(false);
  const showMessage = () => {
    if (!messageId || !scrollToMessage) return;
    setJumping(true);
    scrollToMessage(messageId, () => setJumping(false));
  };
  return { isJumping, showMessage };
};
